/// Places to which scenes send the heroes. Heroes who can't get there are put there when the scene ends, and could be stuck in a wall or a crate.
public class GatheredHeroes : GameTest
{
    const float Width = 2.4f, Height = 5;           // units: size of the widest hero, a little above his feet

    [Theory, InlineData("Bench-2"), InlineData("PotBoss"), InlineData("DigBoss"), InlineData("MFBoss")]
    public void Even_the_fourth_hero_has_room(string level)
    {
        Bot.Open(level);
        var goals = Scenes.FindAll<Cinematic_PlayerAction>(true).Where(static each => each is { actionType: Cinematic_PlayerAction.PlayerActionType.Movement, target: not null }).ToArray();
        Assert.NotEmpty(goals);
        var found = new Collider[16];
        foreach (var goal in goals)
            for (int hero = 0; hero < 4; hero++)
            {
                var feet = goal.target.Position.Flat() + hero * goal.offsetToApplyPerPlayer;
                int count = Physics.OverlapBox(feet + new Vector2(0, 1 + Height / 2), new(Width, Height), 0, LayerMask.Of(Layers.Ground, Layers.OnlyPlayerGround), found, triggers: false);
                Assert.DoesNotContain(found[..count], static each => !each.UsesEffector);
            }
    }
}
