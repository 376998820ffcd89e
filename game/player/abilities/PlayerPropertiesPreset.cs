/// Tuning values that a scripted sequence gives a hero for a while.
public class PlayerPropertiesPreset : Asset
{
    public PlayerModifiers playerModifiers = new();

    public override void OnLoaded() => playerModifiers.Name = Name;

    /// One set of named values for each part of a hero.
    public class PlayerModifiers
    {
        [NotStored] public string Name;                         // the preset's name, for the log
        public Modifiers
            PlayerControllerCustomModifier = new(typeof(PlayerControllerCustom)),
            PlayerFightModifier = new(typeof(PlayerFight)),
            HealthModifier = new(typeof(HealthManager)),
            rigidbodyModifier = new(typeof(RigidBody)),
            animationEventsHandlerModifier = new(typeof(AnimationEventsHandler)),
            dashStateModifier = new(typeof(PlayerState_Dash));
        public PlayerAttackModifier[] AttackSetModifier = [];

        public PlayerModifiers() { }

        /// Copies all values.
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

    /// Values for one attack in one of the hero's attack sets.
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
