namespace Brondelix.Content.Puppets;

// How creatures behave in play. The clip of an attack sets how long they warn before it.
public abstract partial class Creature
{
    // most seconds that a foe waits before it attacks. The wait begins again whenever the hero gets out of reach:
    // if it were longer, a hero who keeps stepping back would never be attacked
    protected const float ShortRestTime = 0.15f;

    /// Levels and waves call it by this name.
    public string Name => GetType().Name;

    /// A new template, ready to be spawned.
    public abstract SceneObject Make();

    /// Bones, besides the head, to which the game attaches something.
    public virtual string[] AttachmentBones => [];

    /// The colours of the creature with each hero on its back, as pairs of an old and a new colour. Null if heroes can't ride it.
    public virtual string[] Coats => null;

    /// The tame twin that takes the creature's place when a hero mounts it, or null.
    public virtual SceneObject MakeMount() => null;

    // `every` is this attack's cooldown in seconds. A foe that has just turned round skips its other waits, but not this one.
    // `further` is how many units farther away it attacks than others of its size.
    protected static EnemyAttack Blow(string name, float damage, float push, float every = 2.2f, float further = 0) =>
        new() { Name = name, duration = 1, rangeBonus = further, attackCoolDown = every, damageValue = damage, ForceApplied = new(push, 0), movementRatioX = 1, movementRatioY = 1 };

    // The probability that a beaten foe drops power is half of `chance`.
    // If it drops no power, it may drop a heart, but only if Pellwin beat it and has learned the skill for hearts.
    // Hearts are more frequent than power, so that players notice them.
    protected static void SetDrops(EnemyGroundDead dead, float chance = 0.15f)
    {
        (dead.lumeType, dead.dropRatio) = (EnemyGroundDead.LumeSpawnType.LifeAndMana, MathF.Min(1, chance * 2.7f));
        if (chance > 0) dead.powerUpLumeRatio = chance / 2 / dead.dropRatio;
    }
}
