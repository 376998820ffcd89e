using Xunit.Abstractions;
using static Thumbs;

/// The last level, played from its stage door.
public class LastLampTests(ITestOutputHelper output) : GameTest
{
    static Bot BeginAt(float? x = null, float? under = null, int? hero = null) => Bot.Open("MFBoss", x, under, hero);

    [Fact]
    public void ABotFollowsTheLightToTheLastDoor()
    {
        var bot = BeginAt();
        var log = Travelogue.Play(output, bot, 480, [.. LampWay.Backstage(bot), .. LampWay.UnderTheBoards(bot), .. LampWay.Upward(bot), .. LampWay.Backward(bot), .. LampWay.LastFight(bot)]);
        Assert.InRange(log.Seconds, 180, 420);
        int playbills = SaveManager.GetSavedData().collectibleSaveData.NumberOfscrollCollected();
        Assert.True(playbills >= 2 && Keys >= 1, $"{playbills} playbills, {Keys} keys");
    }

    static int Keys => SaveManager.GetSavedData().savedGameValues.keyCount;

    /// One key is for passing the hot beams untouched, one hangs in the air, and one is in a box that only Pellwin can break.
    [Fact]
    public void PellwinAloneFindsTheKeysUnderTheStage()
    {
        const int pellwin = 3;
        var bot = BeginAt(176, hero: pellwin);
        Bot.Play([bot], each => [each.Run(262)], 20);
        Assert.Equal(1, Keys);
        bot = BeginAt(346, hero: pellwin);
        Bot.Play([bot], each => [each.Leap(360, 14), each.Run(377), .. Enumerable.Repeat(Bot.Strike(Buttons.Right), 10), each.Run(386)], 30);
        Assert.Equal(3, Keys);
    }

    /// One key is for turning both winches before they wind back, and one lies on the back of the painted moon.
    [Fact]
    public void AQuickPlayerFindsTwoKeysAboveTheStage()
    {
        var bot = BeginAt(402, under: 140);
        Bot.Play([bot], each =>
        [
            each.Run(398), Bot.Strike(Buttons.Left), each.Run(267), .. Enumerable.Repeat(Bot.Strike(Buttons.Left), 2), each.Run(328), each.Leap(330, 108),
            each.Run(363), Bot.Strike(Buttons.Right), Bot.Hold(Buttons.None, 60), each.Run(353), each.Leap(350, 112), each.Leap(354, 112),
        ], 60);
        Assert.Equal(2, Keys);
    }

    [Fact]
    public void NobodyFallsFromAboveTheStageBeforeTheTrapOpens()
    {
        BeginAt(402, under: 140);
        var gaps = Enumerable.Range(183, 225).Where(x => !Physics.RayCast(Brondelix.Content.LevelPart.World(x, 104), -Vector2.UnitY, 8, LayerMask.Of(Layers.Ground), out _, triggers: false));
        Assert.Empty(gaps);
    }

    [Fact]
    public void LightMakesTheLoftVanishUnderAGuardWhoIsStunned()
    {
        BeginAt(290);
        var loft = Scenes.FindAll<DropsFoes>()[0];
        var guard = EnemiesManager.SpawnEnemy(AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, "guard"), loft.Transform.Position + new Vector3(0, 0.5f, 0), skipSpawningState: true).Get<AI2DController>();
        GameLoop.RunFor(0.3, Bot.Frame);
        Assert.True(Bot.PlaceOf(guard).Y > 11);
        loft.Get<Scannable>().ReceiveScan();
        GameLoop.RunFor(1.2, Bot.Frame);
        Assert.True(Bot.PlaceOf(guard).Y < 2 && guard.IsIn(StateNames.Stun), $"At {Bot.PlaceOf(guard)}, in {guard.stateMachine.GetCurrentStateName()}");
    }

    /// One player bows and slides down to the stage, where a scene begins. The other is still far behind.
    [Fact]
    public void APlayerFarBehindIsBroughtAlongWhenThePlayBegins()
    {
        Input.Plug(new Pad("One"));
        Bot first = BeginAt(300, under: 140), second = new(1, new(new Pad("Two")));
        Input.Plug(second.Thumbs.Pad);
        Playthrough.Join(second);
        float away = 0, longest = 0;
        Bot.Play([first], each => [.. LampWay.Backward(each).Skip(1), Bot.Until(() => CinematicManager.isInCinematic, Buttons.Right)], 40, () =>
        {
            away = PlayerCamera.IsInCamera(second.Hero.GetPosition()) ? 0 : away + (float)Bot.Frame;
            longest = MathF.Max(longest, away);
        });
        Assert.InRange(longest, 2, 5);
    }

    [Theory, InlineData(3, 1), InlineData(4, 2)]
    public void ALanternOnTheStageBeginsWithItsAct(int lantern, int act)
    {
        SaveManager.GetSavedData().savedGameValues.checkPointID = lantern;
        var bot = BeginAt();
        Assert.True(bot.Place.Y > 39);
        var fight = Scenes.FindFirst<BossFight>();
        Bot.Play([bot], each => [each.Run(324), Bot.Until(() => fight.CurrentStep >= 0)], 20);
        Assert.Equal(act, fight.CurrentStep);
    }
}
