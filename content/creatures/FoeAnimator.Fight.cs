namespace Brondelix.Content.Puppets;

// Animations for striking and for being hit.
public partial class FoeAnimator
{
    const string Attack = "Attack", Hit = "Hit";

    void AddAttackStates()
    {
        graph.Floats("AttackSet_Index", "AttackIndex").Bools("LoopAttack", "SpawnEnemies", "Dashing").Trigger("PerformAttack");
        layer.FromAny(Attack).When("PerformAttack").When("Dead", false);

        // foes that fight from afar have another attack for close by
        var attack = layer.State(Attack, tag: Attack)
            .Mix("AttackSet_Index", ((int)EnemyAttackSetType.Normal, Clip("Elbows", Attack, "Taunt")),
                ((int)EnemyAttackSetType.Distance, Clip(Attack, "Taunt")), ((int)EnemyAttackSetType.Special, Clip("Lunge", Attack, "Taunt")),
                ((int)EnemyAttackSetType.Heavy, Clip("Elbows", Attack, "Taunt")), ((int)EnemyAttackSetType.Specific, Clip("Dive", Attack, "Taunt")))
            .With<EnterExitCall>(calls => (calls.OnEnterCalls, calls.OnExitCalls) = (["SetCanMoveTavikBox"], ["AttackColOff", "SetCannotMoveTavikBox"]));
        PlayOnce(attack);

        PlayOnce(State("EnterLoopAttack", Attack, "EnterLoopAttack", "Taunt"), "LoopAttackLoop");
        State("LoopAttackLoop", Attack, "LoopAttackLoop", "Defend", Attack, "Idle");
        PlayOnce(State("ExitLoopAttack", Attack, "ExitLoopAttack", "Landing"));

        foreach (var state in free) state.To("SpawnEnemies").When("SpawnEnemies");
        PlayOnce(State("SpawnEnemies", "Spawn", Attack, "Taunt"));

        var dash = State("Dash", "Dash", "Dash", "Jump");
        dash.To("Idle").When("Dashing", false).AtEnd(0.9f);
    }

    void AddChargeStates()
    {
        State("EnterChargeLoop", "Charge", "EnterChargeLoop", "Taunt");
        State("EnterChargeAttack", "Charge", "EnterChargeAttack", "Landing");
        State("ChargeAttackLoop", "Charge", "ChargeAttackLoop", "Run");
        PlayOnce(State("ExitChargeAttack", "Charge", "ExitChargeAttack", "Landing"));
        PlayOnce(State("ChargeAttackHitWall", "ChargeStun", "ChargeAttackHitWall", Hit), "ChargeAttackStunLoop");
        State("ChargeAttackStunLoop", "ChargeStun", "Stunned");
        PlayOnce(State("ChargeAttackStunHit", "ChargeStun", "LightHit"), "ChargeAttackStunLoop");
        State("OnItsBack", "ChargeStun", "Paddling", "Stunned");
        PlayOnce(State("ChargeStunOut", "Charge", "Landing"));
    }

    void AddDefenceStates()
    {
        graph.Bool("Defend");
        foreach (var state in free) state.To("Defend").When("Defend");
        State("Defend", "Defend", "Defend", "Idle").To("Idle").When("Defend", false);
        foreach (var brief in new[] { State("HitDefend", "Defend", "HitDefend", "LightHit"), State("Peek", "", "Peek", "Taunt") })
        {
            brief.To("Defend").When("Defend").AtEnd();
            PlayOnce(brief);
        }
        if (motions.Has("Bow")) State("Bow");
        PlayOnce(State("BreakDefend", Hit, "BreakDefend", Hit));
        PlayOnce(State("BreakDefendPermanent", Hit, "Disarmed", "BreakDefend", Hit));
    }

    void AddHitStates()
    {
        graph.Floats("HitDirection", "HitType").Bool("Dead");
        PlayOnce(layer.State(Hit, tag: Hit).Mix("HitDirection", (-1, Clip("HitBehind")), (0, Clip(Hit))));
        graph.Trigger("EggsHit");
        foreach (var state in free) state.To("LightHit").When("EggsHit");
        PlayOnce(State("LightHit", Hit));
        PlayOnce(State("WallHit", Hit, Hit));
        if (flies)
        {
            PlayOnce(State("JumpHit", Hit, "Tumble"));
            PlayOnce(State("AirHit", Hit, Hit));
        }
        else
        {
            State("JumpHit", Hit, "Tumble").To("GetUp").When("IsGrounded").AtEnd(0.4f);          // these waits give the foe time to leave the ground, which takes some steps of physics
            State("AirHit", Hit, "Tumble").To("GetUp").When("IsGrounded").AtEnd(0.2f);
        }
        PlayOnce(State("GetUp", Hit));
        State("Death", "Death");
    }

    // a foe that was carried off and thrown stays stunned for a moment
    void AddGrabbedStates()
    {
        graph.Bools("Grabbed", "Grabbed_Run", "Thrown").Trigger("Grabbed_Loose");
        State("Grabbed", "Grabbed").To("Falling").When("Grabbed", false).When("Thrown", false);
        State("Grabbed_Thrown", "", "Thrown").To("Stunned").When("Thrown", false);
        State("Stunned", Hit).To("Idle").AtEnd(2);
    }
}
