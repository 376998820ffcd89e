/// The visual effect of a hit: it appears where the weapon meets the body, and is larger for a harder hit.
public class HitSpark
{
    public const float NoScaling = -1;                          // damage that leaves the effect at its own size
    const float Reach = 10, MaxInset = 3, Depth = -0.1f;        // units: reach of the search for the body; how far inside the body the effect appears, at most; its depth
    const float LeastScale = 0.5f, MostScale = 2;

    static readonly Stack<HitSpark> spare = new();
    static readonly List<ParticleSystem> systems = new();

    readonly Action<SceneObject> onSpawned;                     // called when the effect appears, a little after it was asked for
    string name;
    float damage;
    bool goesLeft;

    HitSpark() => onSpawned = FitToHit;

    public static void Show(string name, Vector2 weapon, Collider touched, Transform victim, float damage)
    {
        var foot = touched.Transform.Position.Flat();
        var toVictim = foot + touched.offset - weapon;
        var place = victim.Position.Flat() + touched.offset;
        var direction = place - weapon;
        if (Physics.RayCast(weapon, Unit(toVictim), Reach, LayerMask.Of(touched.Layer), out var skin))
            (place, direction) = (skin.Point with { X = skin.Point.X + Math.Clamp((foot.X - skin.Point.X) / 2, -MaxInset, MaxInset) }, skin.Point - foot);

        var spark = spare.TryPop(out var used) ? used : new();
        (spark.name, spark.damage, spark.goesLeft) = (name, damage, toVictim.X < 0);
        var rotation = GlobalGameParam.singleton.hitFxRotate ? Angles.PlaneRotation(Angles.OfDirection(direction)) : Quaternion.Identity;
        FxSpawner.SpawnFx(name, place.WithZ(Depth), rotation, spark.onSpawned);
    }

    // Sets size and side for this hit, because an effect from the pool still has those of the hit before.
    void FitToHit(SceneObject effect)
    {
        var tuning = GlobalGameParam.singleton;
        bool scales = damage != NoScaling;
        float scale = scales ? Math.Clamp(damage / tuning.maxClampDmgValueToFxScale, LeastScale, MostScale) : 1;
        effect.Transform.LocalScale = GlobalParam.FxList.fxDictionary[name].template.Transform.LocalScale * scale;
        if (tuning.hitFxFlip)
        {
            if (scales && effect.GetBelow<ChangeParticleSystem>().Is(out var strength)) strength.ChangeValues(damage / FightComponent.MAX_DAMAGE);
            Face(effect, scales && goesLeft ? -1 : 1);
        }
        spare.Push(this);
    }

    static void Face(SceneObject effect, float side)
    {
        systems.Clear();
        effect.GetAllBelow(systems);
        foreach (var system in systems) system.Transform.LocalScale = system.Transform.LocalScale with { X = float.Abs(system.Transform.LocalScale.X) * side };
    }
}
