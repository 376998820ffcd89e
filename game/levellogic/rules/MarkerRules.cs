using static SpecialRules;

// These rules do nothing themselves: others ask whether they hold.

/// A hero in the air counts as standing on a safe place, at which friends may come back.
public class CanSpawnInTheAirSpecialRule : SpecialRule;

/// The picture fades whenever the camera goes to where a hero comes back, also when that is in view.
public class AlwaysFadeToBlackOnReviveSpecialRule : SpecialRule;

/// No waiting enemy is brought to a hero who comes back.
public class NoControlledOnRespawnSpecialRule : SpecialRule;

/// The camera keeps to the one enemy that is steered.
public class CameraFocusControlledSpecialRule : SpecialRule;

/// A boss fight: damage goes by the number of players, and the souls of the beaten can be broken.
public class DeadSoulBreakSpecialRule : SpecialRule;

/// The howl of a steered enemy calls nobody.
public class HowlNoCallAlliesRule : SpecialRule;

/// Passive enemies neither follow a steered one nor copy its attacks.
public class AlliesDontCopyShootSpecialRule : SpecialRule;

/// Nobody joins, comes back or changes his hero.
public class NoRespawnSpecialRule : SpecialRule;

/// A soul shoots farther the quicker its hero is.
public class UWShootDependOnSpeedSpecialRule : SpecialRule;

/// One hit beats heroes and weak enemies.
public class OneShotSpecialRule : SpecialRule;

/// On touch controls a steered enemy acts by the button of the heavy attack.
public class ChangeControlledActionInputSpecialRule : SpecialRule;
