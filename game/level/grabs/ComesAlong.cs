/// A tool that nobody has taken yet belongs to whoever begins beyond the place where it is needed first.
public class ComesAlong : Behaviour
{
    public float beyond;                            // x in the world

    Holdable tool;

    public override void OnStart() => tool = GetBelow<Holdable>(true);

    public override void OnFrame()
    {
        if (tool.Hold) Enabled = false;
        else if (PlayerNetSpawner.SpawnedPlayers.Find(IsBeyond).Is(out var hero)) tool.OnInputDone(hero);
    }

    bool IsBeyond(Custom2DController hero) => hero != null && hero.IsOnAndActive && !hero.IsDead && hero.GetRigidPosition().X > beyond;
}
