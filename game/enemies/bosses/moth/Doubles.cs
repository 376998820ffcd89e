/// When he appears out of the dark, pictures of him appear with him, each on a mark of its own. They vanish as he does, or when a torch shines on them; then he is caught.
public class Doubles : Behaviour
{
    public SceneObject[] pictures = [];
    public Transform[] marks = [];
    [RaskoToTavikLib.StateName] public string caught;           // what he does then
    public string gone = "";                                    // the effect that each leaves

    AI2DController body;
    readonly List<Transform> free = new();
    bool wasHidden;

    public bool AreThere { get; private set; }

    public override void OnWake() => body = Get<AI2DController>();

    public override void OnFrame()
    {
        if (wasHidden && !body.Hidden && body.IsIn(StateNames.TeleportRandom)) Spread();
        else if (AreThere && (body.Hidden || body.IsDead)) Vanish();
        else if (AreThere && body.IsAnimatorStateWithTagActive("Attack")) Play("Attack");
        wasHidden = body.Hidden;
    }

    // In the same frame in which he appears: nobody sees him anywhere else.
    void Spread()
    {
        free.Clear();
        free.AddRange(marks);
        body.SetPosition(Take());
        foreach (var picture in pictures)
        {
            picture.Active = true;
            picture.Transform.Position = Take() with { Z = picture.Transform.Position.Z };
            FxSpawner.SpawnFx(gone, picture.Transform.Position, null);
        }
        AreThere = true;
        Play("Appear");
    }

    Vector3 Take()
    {
        int drawn = Dice.Shared.Whole(0, free.Count);
        var place = free[drawn].Position;
        free.RemoveAt(drawn);
        return place;
    }

    void Play(string state)
    {
        foreach (var picture in pictures)
            if (picture.Get<Animator>().Is(out var shown) && !shown.State().IsName(state)) shown.Play(state);
    }

    void Vanish()
    {
        AreThere = false;
        foreach (var picture in pictures)
        {
            if (picture.Active) FxSpawner.SpawnFx(gone, picture.Transform.Position, null);
            picture.Active = false;
        }
    }

    /// A torch was struck.
    public void Shine()
    {
        if (!AreThere) return;
        Vanish();
        body.stateMachine.TransitionTo(caught);
    }

    public override void OnDisabled() => Vanish();
}
