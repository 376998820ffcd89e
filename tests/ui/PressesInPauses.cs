using Brondelix.Content;

/// In a pause, the lift button closes a menu. The heroes and beasts in the level must not react to it, but a move for which another button is held must go on.
public class PressesInPauses : TakeOverTest
{
    static PlayerUI Hud => PlayerUI.Current;

    void LookAtTheMoves()
    {
        Tap(0, PadElement.Start);
        Wait(0.5f);
        Hud.MoveListButtonDone();
        Until(() => PlayerUI.GetCurrentAdditionalMenu is { menuAlpha: 1 }, 8);
        Wait(0.5f);
        while (PauseManager.IsPaused)
        {
            PressGrab(0);
            Wait(1);
        }
    }

    [Fact]
    public void A_rider_stays_on_a_beast_that_is_striking()
    {
        var beast = Mount(0, Beaten(10));
        Wait(0.7f);
        Tap(0, PadElement.West);
        Assert.True(beast.IsIn(StateNames.Attack));
        LookAtTheMoves();
        Wait(1.5f);
        Assert.Equal(beast, BeastOf(0));
    }

    [Fact]
    public void A_tool_at_the_heros_feet_stays_there()
    {
        var tool = EngineObject.Copy(Props.Fan(), new Vector3(-70, Floor, 0), Quaternion.Identity).Get<Holdable>();
        Put(0, -70);
        Wait(1);
        LookAtTheMoves();
        Wait(1);
        Assert.Null(tool.targetContr);
        PressGrab(0);
        Wait(1);
        Assert.NotNull(tool.targetContr);
    }

    [Fact]
    public void A_blow_that_is_charged_before_the_pause_waits_for_the_release()
    {
        Put(0, -40);
        Wait(1);
        float stands = HeroOf(0).GetPosition().X;
        pads[0].Set(PadElement.North, 1);
        Wait(0.5f);
        LookAtTheMoves();
        Assert.Equal(stands, HeroOf(0).GetPosition().X, 1.0);
        pads[0].Set(PadElement.North, 0);
        Wait(1);
        Assert.InRange(HeroOf(0).GetPosition().X - stands, 8, 20);       // he lunges
    }
}
