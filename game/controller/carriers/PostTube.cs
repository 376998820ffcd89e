/// A glass tube that swallows characters at its mouth, and spits them out at the other end.
/// Its position is that of the mouth; at an angle of 0, it leads to the right.
public class PostTube : MoveControllerIgnoringCollisions
{
    // Overridden in content/things/glasshouse/PostTubes.cs.
    public float length = 40;                       // units
    public float mouthLength = 4;                   // units from the start of the tube within which characters are swallowed
    [FxName] public string fxOnSwallow, fxOnSpit;   // effects at the mouth, and on the character who comes out
    [Needed] public Activable onSwallow, onSpit;    // activated when the mouth swallows somebody, and when the other end spits him out

    const float CenteringRate = 14;                 // how fast characters are pulled to the tube's middle line: each second, this many times their distance from it
    const float Changes = 0.5f;                     // seconds in which a player who changes hero inside the tube can still be carried on

    float acceptsInsideUntil;                       // game time until which a player who changes hero is carried on

    /// The area in which characters are swallowed.
    public Rect Mouth
    {
        get
        {
            var (along, wide) = (Angles.ToDirection(Transform.Angle), Get<BoxCollider>().size.Y / 2);
            var middle = Transform.Position.Flat() + along * mouthLength / 2;
            var half = new Vector2(MathF.Abs(along.X) * mouthLength / 2 + MathF.Abs(along.Y) * wide, MathF.Abs(along.Y) * mouthLength / 2 + MathF.Abs(along.X) * wide);
            return new(middle - half, 2 * half);
        }
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        direction = Angles.ToDirection(Transform.Angle);
        acceptsInsideUntil = 0;
    }

    float DistanceAlong(Custom2DController character) => Vector2.Dot(Middle(character) - Transform.Position.Flat(), direction);
    static Vector2 Middle(Custom2DController character) => character.GetCenterPosition().Flat();

    // Characters who run past the middle of the tube, or fall back onto its end, stay out. But players who change hero inside it are carried on.
    protected override bool Accepts(Custom2DController character) => DistanceAlong(character) < mouthLength || Clock.Now < acceptsInsideUntil;

    protected override void StartCarrying(Custom2DController character)
    {
        bool isNew = DistanceAlong(character) < mouthLength;
        base.StartCarrying(character);
        if (!isNew) return;
        FxSpawner.SpawnFx(fxOnSwallow, Transform.Position, null);
        Retrigger(onSwallow);
    }

    protected override void Carry(Custom2DController character)
    {
        base.Carry(character);
        var side = new Vector2(-direction.Y, direction.X);
        float aside = Vector2.Dot(Middle(character) - Transform.Position.Flat(), side);
        character.Transform.Position -= (side * aside * float.Min(CenteringRate * Clock.Delta, 1)).WithZ(0);
    }

    protected override void Release(Custom2DController character)
    {
        bool isThere = character != null && character.IsOnAndActive && !character.IsDead;
        if (!isThere) acceptsInsideUntil = Clock.Now + Changes;
        base.Release(character);
        if (!isThere || DistanceAlong(character) < length / 2) return;
        FxSpawner.SpawnFx(fxOnSpit, character, null);
        Retrigger(onSpit);
    }

    static void Retrigger(Activable end)
    {
        if (end == null) return;
        Activable.Set(end, false);
        Activable.Set(end, true);
    }
}
