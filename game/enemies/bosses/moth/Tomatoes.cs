/// In each act, the audience throws tomatoes at the boss to show what it thinks of him. Each one holds a heart for the heroes.
public class Tomatoes : Behaviour
{
    const float FlightTime = 0.9f, ArcHeight = 16;              // seconds in the air; units that its path rises
    const float StartScale = 2.6f;                              // size at the start of the flight, as a multiple of the size at the end

    static readonly Vector3 faceOffset = new(0, 14, -0.4f);

    [Needed] public BossFight fight;
    [Needed] public SceneObject tomato;
    public float[] after = [15, 30];                            // a tomato is thrown when an act has lasted this many seconds
    [FxName] public string splashFx = "", heartFx = "";

    Routine throwing;
    float time;                                                 // seconds into the act
    int currentAct = -1, thrown;

    public override void OnFrame()
    {
        if (currentAct != fight.CurrentStep) (currentAct, time, thrown) = (fight.CurrentStep, 0, 0);
        if (currentAct < 0 || thrown == after.Length || CinematicManager.isInCinematic) return;
        time += Clock.Delta;
        if (time < after[thrown] || throwing.IsRunning || fight.Boss is not Custom2DController { Hidden: false, IsDead: false }) return;
        thrown++;
        throwing = Run(Throw(fight.Boss));
    }

    IEnumerator<Wait> Throw(CustomBehavior he)
    {
        var flying = tomato.Transform;
        var from = Transform.Position;
        tomato.Active = true;
        for (float share = 0; share < 1 && he != null; share += Clock.Delta / FlightTime)
        {
            flying.Position = Blend(from, he.Transform.Position + faceOffset, share) + new Vector3(0, 4 * ArcHeight * share * (1 - share), 0);
            flying.LocalScale = new(Blend(StartScale, 1, share));
            flying.Angle = 720 * share;
            yield return Wait.NextFrame;
        }
        tomato.Active = false;
        FxSpawner.SpawnFx(splashFx, flying.Position, null);
        FxSpawner.SpawnFx(heartFx, flying.Position, null);
    }

    public override void OnDisabled() => tomato.Active = false;
}
