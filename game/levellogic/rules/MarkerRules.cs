using static SpecialRules;

// These rules do nothing themselves: other code checks whether they are active.

/// A hero in mid-air counts as being in a safe place, where friends may come back.
public class CanSpawnInTheAirSpecialRule : SpecialRule;

/// The screen always fades when the camera moves to a returning hero, even if the place is already on screen.
public class AlwaysFadeToBlackOnReviveSpecialRule : SpecialRule;

/// Enemies that wait to be steered don't come to a returning hero.
public class NoControlledOnRespawnSpecialRule : SpecialRule;

/// If heroes steer only one enemy, the camera follows that enemy.
public class CameraFocusControlledSpecialRule : SpecialRule;

/// For boss fights: damage depends on the number of players.
public class DeadSoulBreakSpecialRule : SpecialRule;

/// The howl of a steered enemy calls nobody.
public class HowlNoCallAlliesRule : SpecialRule;

/// Peaceful enemies neither follow a steered one nor copy its attacks.
public class AlliesDontCopyShootSpecialRule : SpecialRule;

/// No player can join, come back or change heroes.
public class NoRespawnSpecialRule : SpecialRule;

/// In the underworld, a hero's light shoots farther the faster he moves.
public class UWShootDependOnSpeedSpecialRule : SpecialRule;

/// One hit beats heroes and weak enemies.
public class OneShotSpecialRule : SpecialRule;

/// On touch controls, the button for heavy attacks makes a steered enemy act.
public class ChangeControlledActionInputSpecialRule : SpecialRule;
