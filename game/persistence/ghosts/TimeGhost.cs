/// A pale hero who runs through a level as the player once did.
public class TimeGhost : Behaviour
{
    public const float TIME_BETWEEN_STEPS = 0.15f;      // seconds
    public const string HiddenState = "None";

    /// One moment of a run. Saves hold these fields in this order.
    public class TimeGhostAction
    {
        public float x, y;                              // both 0: there was no hero
        public float rot;                               // degrees
        public byte dir;                                // 1: the hero faces left
        public string currentAnim;                      // null while the hero steers a creature
        public float animRatio;
        public ushort changePlayerID;                   // number of the model that the ghost shows at this moment

        public bool HasPlace => !Same(new Vector2(x, y), Vector2.Zero);

        public Vector2 PlaceOr(Vector2 otherwise) => HasPlace ? new(x, y) : otherwise;
    }

    public Animator myAnim;
    public SceneObject animObject;                      // the visible part of the ghost
    public int id;

    [NotStored] public List<TimeGhostAction> TimeGhostActions;
    Vector2 LastObjective, PosObjective, NextPos, NextPos2;     // the four points of the curve along which the ghost moves
    bool started;
    float lastStep;                                     // seconds since the ghost reached its latest recorded moment
    int step;                                           // index of the run's next moment

    bool IsOver => step + 2 >= TimeGhostActions.Count;

    public void Initialize() => (lastStep, step, started, PosObjective) = (0, 0, false, default);
    public void StartGhost() => started = true;
    public void SkipTo(int moment) => step = moment;

    /// Puts the ghost at `place`, and hides it until its run begins.
    public void BeginAt(Vector2 place)
    {
        Transform.Position = new(LastObjective = PosObjective = NextPos = NextPos2 = place, 0);
        animObject.Active = false;
    }

    public void CopyFrom(TimeGhost other)
    {
        (lastStep, step, TimeGhostActions) = (other.lastStep, other.step, other.TimeGhostActions);
        (LastObjective, PosObjective, NextPos, NextPos2) = (other.LastObjective, other.PosObjective, other.NextPos, other.NextPos2);
        Transform.LocalScale = other.Transform.LocalScale;
        animObject.Active = other.animObject.Active;
    }

    /// Null past the end.
    public TimeGhostAction GetCurrentAction() => step < TimeGhostActions.Count ? TimeGhostActions[step] : null;

    public override void OnFrame()
    {
        if (!started) return;
        float t = TIME_BETWEEN_STEPS + lastStep / TIME_BETWEEN_STEPS;
        Transform.Position = GetCatmullRomPosition(t, new(LastObjective, 0), new(PosObjective, 0), new(NextPos, 0), new(NextPos2, 0));
    }

    /// Returns false when the run is over and the ghost has vanished.
    public bool UpdateGhost()
    {
        if (!started) return true;
        if (IsOver)
        {
            ShowPuff();
            TavikGameObject.Destroy(Object);
            return false;
        }
        for (; lastStep >= TIME_BETWEEN_STEPS && !IsOver; step++)
        {
            lastStep -= TIME_BETWEEN_STEPS;
            Show(TimeGhostActions[step], TimeGhostActions[step + 1], TimeGhostActions[step + 2]);
        }
        lastStep += Clock.Delta;
        return true;
    }

    public void ShowPuff()
    {
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) RosterEffects.Show(roster.fxOnSpawnPlayer, new(Transform.Position.X, Transform.Position.Y), Color.White);
    }

    void Show(TimeGhostAction now, TimeGhostAction next, TimeGhostAction afterNext)
    {
        if (now.HasPlace) (LastObjective, PosObjective) = (PosObjective, now.PlaceOr(default));
        (NextPos, NextPos2) = (next.PlaceOr(PosObjective), afterNext.PlaceOr(PosObjective));
        animObject.Active = now.currentAnim != HiddenState;
        if (animObject.Active && now.currentAnim is not null && myAnim != null && !myAnim.State().IsName(now.currentAnim)) myAnim.Play(now.currentAnim, 0, now.animRatio);
        Transform.LocalScale = new(now.dir != 0 ? -1 : 1, 1, 1);
        Transform.Rotation = Quaternion.Lerp(RotationOf(now.rot), RotationOf(next.rot), Math.Min(lastStep / TIME_BETWEEN_STEPS, 1));
    }

    static Quaternion RotationOf(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));

    public static Vector3 GetCatmullRomPosition(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3) =>
        0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (-p0 + 3 * p1 - 3 * p2 + p3) * t * t * t);
}
