using static Thumbs;

/// Heroes lift their friends beside a wall. A friend's way to their hands, and the throw, lead through it.
public class LiftedAtWalls : GameTest
{
    [Theory, InlineData("MFBoss", 424, null), InlineData("HedgeBoss", 114, 2), InlineData("HedgeBoss", 114, 5), InlineData("Panes", 163, 5), InlineData("Panes", 163, 8)]
    public void A_friend_who_is_thrown_or_let_go_is_never_in_the_wall(string level, float x, int? framesHeld)
    {
        var (first, friend) = Open(level, x);
        friend.Hero.SetPosition(first.Hero.GetPosition() - new Vector3(8, 0, 0));
        Bot.Play([first], _ => [Bot.Hold(Buttons.Right, 60), Bot.Hold(Buttons.None, 10)], 5);
        float wall = first.Place.X;
        friend.Hero.SetPosition(first.Hero.GetPosition() - new Vector3(1, 0, 0));
        Bot.Play([first], _ => [Bot.Hold(Buttons.None, 3), Bot.Hold(Buttons.Grab, 4), Bot.Until(() => friend.Hero.stateMachine.IsStateActive(StateNames.Grabbed)), Bot.Hold(Buttons.None, framesHeld ?? 50)], 5);
        if (framesHeld == null) Bot.Play([first], _ => [Bot.Hold(Buttons.Right | Buttons.Grab, 4)], 5);
        else first.Hero.SendMessageToStateMachine(PlayerStateMachineMessage.Interrupt, null);
        GameLoop.RunFor(1, Bot.Frame);
        Assert.InRange(friend.Place.X, wall - 20, wall + 0.5f);
    }

    /// Heroes on foot don't feel the rope that stops beasts.
    [Fact]
    public void A_friend_who_is_thrown_over_a_rope_for_beasts_flies_from_where_he_was_held()
    {
        var (first, friend) = Open("Meadow", 968.5f);
        first.Hero.SetPosition(first.Hero.GetPosition() with { X = 968.5f });
        GameLoop.RunFor(0.5, Bot.Frame);
        friend.Hero.SetPosition(first.Hero.GetPosition() - new Vector3(1, 0, 0));
        Bot.Play([first], _ => [Bot.Hold(Buttons.None, 3), Bot.Tap(Buttons.Grab, 60), Bot.Tap(Buttons.Grab, 0)], 5);
        Assert.True(GameLoop.RunUntil(() => friend.Hero.stateMachine.IsStateActive(StateNames.Thrown), 1, Bot.Frame));
        Assert.InRange(friend.Place.X - first.Place.X, 1.5f, 3);
    }

    static (Bot first, Bot friend) Open(string level, float x)
    {
        Input.Plug(new Pad("One"));
        Bot first = Bot.Open(level, x), friend = new(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        GameLoop.RunFor(2, Bot.Frame);                          // a hero who has just come can't be lifted
        return (first, friend);
    }
}
