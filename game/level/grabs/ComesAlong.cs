/// Gives a tool that nobody has taken yet to a hero who is already past the place where it is first needed.
public class ComesAlong : Behaviour
{
    public float firstNeededX;                      // world x of the place where the tool is first needed

    Holdable tool;

    public override void OnStart() => tool = GetBelow<Holdable>(true);

    public override void OnFrame()
    {
        if (tool.Hold) Enabled = false;
        else if (PlayerNetSpawner.SpawnedPlayers.Find(NeedsTool).Is(out var hero)) tool.OnInputDone(hero);
    }

    bool NeedsTool(Custom2DController hero) => hero != null && hero.IsOnAndActive && !hero.IsDead && hero.GetRigidPosition().X > firstNeededX;
}
