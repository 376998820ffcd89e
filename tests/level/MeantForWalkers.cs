using Brondelix.Content;

/// Things on a path are for heroes who walk there, not for those who fly over it.
public class MeantForWalkers : RideTest
{
    // Waits a moment, which is too short for a hero in the air to come down.
    void Begin(bool walks)
    {
        Drop(0, walks ? 0 : 40);
        Wait(0.3f);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void LeavesRustleOnlyUnderWalkingHeroes(bool walks)
    {
        var trap = new SceneObject("Trap") { Active = false }.Add<LurkingHook>(h => (h.leaves, h.hook) = (new("Leaves"), new("Hook")));
        Begin(walks);
        trap.Object.Active = true;
        Wait(0.1f);
        Assert.Equal(walks, trap.leaves.Active);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AHurdleIsOnlyForHeroesOnTheGround(bool walks)
    {
        Begin(walks);
        var hurdle = new SceneObject("Hurdle");
        hurdle.Transform.Position = new(8, 0, 0);
        hurdle.With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(40, 200), true)).Add<ObstacleTrigger>();
        Wait(0.1f);
        Assert.Equal(walks, hero.IsInObstacleTrigger);
    }
}
