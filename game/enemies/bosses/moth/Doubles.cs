/// When the boss appears out of the dark, painted doubles appear with him, each on a mark of its own. Light wipes them away; when it reaches him, he is caught.
public class Doubles : Behaviour
{
    public Scannable[] paintedDoubles = [];
    public Scannable original;                                  // the part of the boss on which light must fall to catch him
    public Transform[] spots = [];
    [RaskoToTavikLib.StateName] public string caughtState;      // his state once he is caught
    public string vanishFx = "";                                // the effect that each double leaves
    [HintName] public string hintID = "";                       // the hint that tells players how to find the real boss among his doubles
    public float hatFliesAfter;                                 // seconds into his throw until the doubles' hats fly; they are painted and hurt nobody

    AI2DController body;
    readonly List<Transform> free = new();
    bool wasHidden;

    public bool AreShown { get; private set; }

    public override void OnWake() => body = Get<AI2DController>();

    public override void OnFrame()
    {
        if (wasHidden && !body.Hidden && body.IsIn(StateNames.TeleportRandom)) ShowDoubles();
        else if (AreShown && (body.Hidden || body.IsDead)) Vanish();
        else if (AreShown) UpdateDoubles();
        wasHidden = body.Hidden;
    }

    // Moves the boss to a mark in the very frame in which he appears, so that players never see him anywhere else. The doubles appear on other marks.
    void ShowDoubles()
    {
        free.Clear();
        free.AddRange(spots);
        body.SetPosition(TakeNearestSpot(body.GetPosition()));
        original.Show();
        foreach (var picture in paintedDoubles)
        {
            picture.Object.Active = true;
            picture.Show();
            picture.Transform.Position = TakeAnySpot() with { Z = picture.Transform.Position.Z };
            LookAtHeroes(picture.Transform);
            HatOf(picture).Active = false;
            FxSpawner.SpawnFx(vanishFx, picture.Transform.Position, null);
        }
        AreShown = true;
        if (body.ClosestHero.Is(out var hero)) PlayerUI.ShowHintOnce(hintID, hero);
        Play("Appear");
    }

    static void LookAtHeroes(Transform picture)
    {
        float nearest = float.MaxValue;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && hero.GetPosition().X - picture.Position.X is var way && MathF.Abs(way) < MathF.Abs(nearest)) nearest = way;
        var size = picture.LocalScale;
        picture.LocalScale = size with { X = MathF.Abs(size.X) * Sign(nearest) };
    }

    static SceneObject HatOf(Scannable picture) => picture.Transform.Find("Hat").Object;

    Vector3 TakeNearestSpot(Vector3 to)
    {
        int nearest = 0;
        for (int i = 1; i < free.Count; i++)
            if (MathF.Abs(free[i].Position.X - to.X) < MathF.Abs(free[nearest].Position.X - to.X)) nearest = i;
        return TakeSpot(nearest);
    }

    Vector3 TakeAnySpot() => TakeSpot(Dice.Shared.Int(0, free.Count));

    Vector3 TakeSpot(int which)
    {
        var place = free[which].Position;
        free.RemoveAt(which);
        return place;
    }

    void UpdateDoubles()
    {
        foreach (var picture in paintedDoubles)
            if (picture.Object.Active && picture.IsHidden) WipeAway(picture);
        if (original.IsHidden)
        {
            Vanish();
            body.stateMachine.TransitionTo(caughtState);
        }
        else if (body.IsIn(StateNames.Hide)) Play("Picture");
        else if (body.IsAnimatorStateWithTagActive("Attack")) ThrowHats();
    }

    void ThrowHats()
    {
        Play("Attack");
        foreach (var picture in paintedDoubles)
            if (picture.Get<Animator>().Is(out var shown) && shown.State() is var state) HatOf(picture).Active = state.IsName("Attack") && state.NormalizedTime * state.Length > hatFliesAfter;
    }

    void Play(string state)
    {
        foreach (var picture in paintedDoubles)
            if (picture.Get<Animator>().Is(out var shown) && !shown.State().IsName(state)) shown.Play(state);
    }

    void Vanish()
    {
        AreShown = false;
        foreach (var picture in paintedDoubles)
            if (picture.Object.Active) WipeAway(picture);
    }

    void WipeAway(Scannable picture)
    {
        FxSpawner.SpawnFx(vanishFx, picture.Transform.Position, null);
        picture.Object.Active = false;
    }

    public override void OnDisabled() => Vanish();
}
