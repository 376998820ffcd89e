/// Commands that levels and scripts give to characters.
public static class CharacterCommands
{
    const float LoopEndFadeTime = 0.05f;            // seconds of the cross-fade that ends a lasting attack

    /// With `type` 0, a hero jumps as if his player had pressed the jump button. In all other cases, `type` is an index among the character's jumps.
    /// `hold` says how long the button seems to be held, from 0 to 1.
    public static void OrderJump(this Custom2DController character, int type, int animation, float hold)
    {
        if (character.isPlayer && type == 0) character.PerformJump(Quaternion.Identity);
        else character.PerformJump(type, animation, Quaternion.Identity, force: false);
        character.AddJumpDuration(hold);
    }

    /// Only for enemies. Numbers that are too high mean the last attack.
    public static void OrderAttack(this Custom2DController enemy, int set, int attack, bool lasts)
    {
        if (lasts) enemy.stateMachine.TransitionTo(StateNames.LoopAttack);
        if (lasts || !enemy.FightE.Is(out var fight) || fight.attackSets is not { Length: > 0 } sets) return;
        set = Math.Clamp(set, 0, sets.Length - 1);
        int last = sets[set].attacks.Length - 1;
        if (last < 0) return;
        if (enemy.stateMachine.IsStateActive(StateNames.LoopAttack))
        {
            enemy.AnimatorCrossFade("Idle", LoopEndFadeTime);
            enemy.stateMachine.TransitionTo(StateNames.AfterAttack);
        }
        enemy.stateMachine.TransitionTo(StateNames.Attack, new AttackStateParam { attackIndex = Math.Clamp(attack, 0, last), attackSetIndex = set, randomChoose = true });
    }

    /// `side` is 1 for right and -1 for left.
    public static void OrderFacing(this Custom2DController character, float side)
    {
        if (character.GetSpriteDirection() != side) character.FlipCharacter(force: true);
    }
}
