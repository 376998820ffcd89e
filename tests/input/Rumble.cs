/// Pads stop rumbling after the given time, and rumble only for players who want it.
public class Rumble : HeroTest
{
    readonly Pad pad = new("Pad");

    public Rumble()
    {
        Input.Plug(pad);
        Player.AddDevice(pad);
        Floor(-50, 50);
        Wait(0.1f);
    }

    static InputPlayer Player => Input.Players[0];
    float Strength => pad.MotorStrength(PadMotor.Heavy);

    [Fact]
    public void ARumbleEndsInRealTimeAndTheLastOneCounts()
    {
        Clock.Scale = 0;
        Vibration.StartVibration(Vibration.VibrationType.Extreme, Player, false);
        Vibration.StartVibration(Vibration.VibrationType.Medium, Player, false);
        Wait(0.45f);
        Assert.Equal((0.25f, 0.25f), (Strength, pad.MotorStrength(PadMotor.Light)));
        Wait(0.1f);
        Assert.Equal(0, Strength);
        Vibration.StartVibration(1, 0.1f, Player, false);
        Assert.Equal(1, Strength);
        Wait(0.2f);
        Assert.Equal(0, Strength);
    }

    [Theory]
    [InlineData(true, true, 0.5f), InlineData(false, true, 0), InlineData(true, false, 0)]
    public void AClipRumblesForPlayersWhoWantIt(bool wanted, bool plays, float strength)
    {
        SaveManager.GetSavedData().optionsGameValues.vibration = wanted;
        PlayerNetSpawner.hardwareController[0].spawnedPlayer = hero;
        PlayerNetSpawner.hardwareController[0].SetActive(plays);
        hero.AnimationEventHandler.VibrationAllControllersMedium();
        Assert.Equal(strength, Strength);
    }

    [Fact]
    public void AnObjectRumblesItsPlayersPadWhileItIsOn()
    {
        PlayerNetSpawner.hardwareController[0].spawnedPlayer = hero;
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        var thing = new SceneObject("Drum");
        thing.Add<VibrationOnEnable>();
        Wait(0.1f);
        Assert.Equal(0.5f, Strength);
        thing.Active = false;
        Assert.Equal(0, Strength);
    }

    [Fact]
    public void APadStopsRumblingWhenItChangesHands()
    {
        Vibration.StartVibration(Vibration.VibrationType.Medium, Player, false);
        Input.Player(1).AddDevice(pad);
        Assert.Equal(0, Strength);
    }

    class TriggerPad() : Pad("Triggers")
    {
        public override bool HasTriggerMotors => true;
    }

    [Fact]
    public void TriggersRumbleOnPadsThatCan()
    {
        var other = new TriggerPad();
        Input.Plug(other);
        Player.AddDevice(other);
        Vibration.StartLeftTriggerVibration(0.5f, 0.2f, Player);
        Wait(0.15f);
        Assert.Equal((0.5f, 0), (other.MotorStrength(PadMotor.LeftTrigger), pad.MotorStrength(PadMotor.LeftTrigger)));
        Wait(0.1f);
        Assert.Equal(0, other.MotorStrength(PadMotor.LeftTrigger));
    }
}
