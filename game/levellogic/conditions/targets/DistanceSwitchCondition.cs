/// Checks the distance between its targets and the middle of some other things.
public class DistanceSwitchCondition : ReferenceSwitchCondition
{
    public TavikMath.FloatConditionType conditionType;
    public float valueToCompare;                    // units
    [Needed] public EngineObject[] objectsToCheck = [];

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Transform), typeof(Custom2DController), typeof(Reference)];

    public override void OnEnabled()
    {
        SetTest<SceneObject>(target => DistanceCheck(target.Transform));
        SetTest<Transform>(DistanceCheck);
        SetTest<Custom2DController>(character => DistanceCheck(character.Transform));
        base.OnEnabled();
    }

    /// <summary>
    /// Compares squares, which spares a square root: a target at (3, 4) with the middle at (0, 0)
    /// gives 25, held against 9 when `valueToCompare` is 3. Without a middle the result is false,
    /// whatever `conditionType` asks.
    /// </summary>
    public bool DistanceCheck(Transform target) => target != null && TryFindMiddleOfObjects(out var middle)
        && TavikMath.CompareValues(Vector2.DistanceSquared(target.Position.Flat(), middle), valueToCompare * valueToCompare, conditionType);

    /// <summary>
    /// Takes the mean of the positions: things at x = 0, 2 and 10 have their middle at 4. Each
    /// member of a `Reference` counts as one thing, so a reference with many members weighs more
    /// than a single object.
    /// </summary>
    bool TryFindMiddleOfObjects(out Vector2 middle)
    {
        var sum = Vector2.Zero;
        int count = 0;
        foreach (var each in objectsToCheck)
        {
            if (each == null) continue;
            if (each is Reference reference)
            {
                var members = reference.References;
                // The type pattern alone would let a destroyed object through, hence the second
                // test.
                for (int i = 0; i < members.Count; i++)
                    if (members[i] is SceneObject member && member != null) Add(member.Transform);
            }
            else if (each is SceneObject thing) Add(thing.Transform);
            else if (each is Component part) Add(part.Transform);
        }
        middle = count > 0 ? sum / count : sum;
        return count > 0;

        void Add(Transform place) => (sum, count) = (sum + place.Position.Flat(), count + 1);
    }
}
