/// Makes all enemies of a spawner differ from their template: tougher, quicker, in another skin.
public class EnemiesPropertiesPreset : Asset
{
    /// <summary>
    /// Starts out as an object with default values, so code can read it before anything has been
    /// set.
    /// </summary>
    public EnemyModifiers enemyModifiers = new();

    public class EnemyModifiers
    {
        public Modifiers AI2DControllerModifier = new(typeof(AI2DController)), EnemyFightModifier = new(typeof(EnemyFight)), HealthModifier = new(typeof(HealthManager));
        /// <summary>
        /// Both stay null until something sets them, but a copy made with the constructor below
        /// holds empty arrays in that case.
        /// </summary>
        public EnemyAttackModifier[] AttackSetModifier, SpecialAttackSetModifier;
        public Modifiers LoopAttackModifier = new(typeof(EnemyAttack));
        public Modifiers[] StateModifier = [];                  // one for each type of state
        public string skinToApply = "";
        public bool removeCharacterCollider, noShadow;
        public float AllJumpRatio = -1;                         // -1 leaves it as it is

        /// <summary>
        /// Must be declared because the copying constructor suppresses the implicit one, which
        /// `new()` on the field above needs.
        /// </summary>
        public EnemyModifiers() { }

        /// Copies everything except `noShadow`.
        public EnemyModifiers(EnemyModifiers source)
        {
            (AI2DControllerModifier, EnemyFightModifier) = (Copy(source.AI2DControllerModifier), Copy(source.EnemyFightModifier));
            (HealthModifier, LoopAttackModifier) = (Copy(source.HealthModifier), Copy(source.LoopAttackModifier));
            (AttackSetModifier, SpecialAttackSetModifier) = (Copy(source.AttackSetModifier), Copy(source.SpecialAttackSetModifier));
            // A null array turns into an empty one. Entries keep their places, null ones included,
            // so an index means the same in the copy as in the source.
            StateModifier = Array.ConvertAll(source.StateModifier ?? [], Copy);
            (skinToApply, removeCharacterCollider, AllJumpRatio) = (source.skinToApply, source.removeCharacterCollider, source.AllJumpRatio);
        }
    }

    public class EnemyAttackModifier
    {
        public string AttackSetName = "";
        public int AttackIndex;
        public Modifiers AttackModifier = new(typeof(EnemyAttack));

        public EnemyAttackModifier() { }

        /// <summary>
        /// The source must not be null, which the array version of `Copy` checks first.
        /// `AttackModifier` becomes a separate object.
        /// </summary>
        public EnemyAttackModifier(EnemyAttackModifier source) =>
            (AttackSetName, AttackIndex, AttackModifier) = (source.AttackSetName, source.AttackIndex, Copy(source.AttackModifier));
    }

    static Modifiers Copy(Modifiers source) => source is null ? null : new(source);
    /// <summary>
    /// A null entry stays in its place: an array of A, null, B gives three entries with null in the
    /// middle.
    /// </summary>
    static EnemyAttackModifier[] Copy(EnemyAttackModifier[] source) => Array.ConvertAll(source ?? [], each => each is null ? null : new EnemyAttackModifier(each));
}
