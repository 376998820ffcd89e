/// Values for a hero's tuning that a scripted sequence puts in place for a while.
public class PlayerPropertiesPreset : Asset
{
    public PlayerModifiers playerModifiers = new();

    public override void OnLoaded() => playerModifiers.Name = Name;

    /// One set of named values for each part of a hero.
    public class PlayerModifiers
    {
        [Runtime] public string Name;                           // of the preset, for the log
        public Modifiers
            PlayerControllerCustomModifier = new(typeof(PlayerControllerCustom)),
            PlayerFightModifier = new(typeof(PlayerFight)),
            HealthModifier = new(typeof(HealthManager)),
            rigidbodyModifier = new(typeof(RigidBody)),
            animationEventsHandlerModifier = new(typeof(AnimationEventsHandler)),
            dashStateModifier = new(typeof(PlayerState_Dash));
        public PlayerAttackModifier[] AttackSetModifier = [];

        public PlayerModifiers() { }

        /// Has values of its own.
        public PlayerModifiers(PlayerModifiers other)
        {
            PlayerControllerCustomModifier = new(other.PlayerControllerCustomModifier);
            PlayerFightModifier = new(other.PlayerFightModifier);
            HealthModifier = new(other.HealthModifier);
            rigidbodyModifier = new(other.rigidbodyModifier);
            animationEventsHandlerModifier = new(other.animationEventsHandlerModifier);
            dashStateModifier = new(other.dashStateModifier);
            AttackSetModifier = Array.ConvertAll(other.AttackSetModifier, each => new PlayerAttackModifier(each));
        }
    }

    /// Values for one attack of one of the hero's sets.
    public class PlayerAttackModifier
    {
        public string AttackSetName = "";
        public int AttackIndex;
        public Modifiers AttackModifier = new(typeof(PlayerAttack));

        public PlayerAttackModifier() { }

        public PlayerAttackModifier(PlayerAttackModifier other) =>
            (AttackSetName, AttackIndex, AttackModifier) = (other.AttackSetName, other.AttackIndex, new(other.AttackModifier));
    }
}
