using RaskoToTavikLib;

// Fights against other heroes, against enemies, and for bonuses.
public partial class PlayerIA
{
    // Overridden in content/heroes/Hero.cs.
    public AttackChoices attackChoices = new();
    public float minRatioGoPowerUp = 0.99f;                     // share of the power gauge that must be full before the hero uses the power
    public float dashOnHitChanceRatio = 0.5f;                   // chance of a dash in each physics step while the hero is being hit
    public float timeBetweenCombos;                             // seconds

    const float TurningStickTilt = 0.1f;                        // share of the full stick: turns the hero without walking
    const float OverheadHeight = 4;                             // units above the hero's feet; friends strike upwards at anything higher

    readonly AttackChoices nextAtkChoices = new();
    float lastAttackWas, lastAttackChoosingWas;                 // seconds since the last attack; seconds since an attack was last chosen
    NextAttack lastAttackType;

    // The more friends there are, the longer each one rests, so that the player gets to fight too.
    float PauseBetweenCombos => type == IAType.Friend ? timeBetweenCombos * (1 + PlayerNetSpawner.AiPlayersControllers.Count) / 2 : timeBetweenCombos;

    bool IsChildHero => PlayerNetSpawner.GetHardWareFromPlayer(controller) is { playerSubTypeIndex: PlayerSubType.Child };

    /// Continues a combo that has begun; otherwise it chooses a new attack.
    public NextAttack GetNextAttack(float distToTarget, Custom2DController closestController)
    {
        bool goesOn = lastAttackType is NextAttack.normalAttack or NextAttack.heavyAttack or NextAttack.upAttack && !IsComboFinished
            && lastAttackChoosingWas < GlobalGameParam.singleton.timeBeforeResetCombo + controller.Fight.CurrentAttack.duration;
        if (goesOn)
        {
            lastAttackWas = 0;
            if (lastAttackType == NextAttack.upAttack) lastAttackType = NextAttack.normalAttack;
        }
        else if (lastAttackWas < PauseBetweenCombos) lastAttackType = NextAttack.none;
        else
        {
            attackChoices.Copy(nextAtkChoices);
            nextAtkChoices.canUsePowerup = controller.FightP.Is(out var fight) && fight.CurrentPowerUpRessourceRatio >= minRatioGoPowerUp && (type != IAType.Friend || IsPowerWorthIt());
            nextAtkChoices.canUseCharged = controller.isControlled;
            lastAttackType = nextAtkChoices.GetNext(Dice.Shared.Float(0, 1), closestController);
            lastAttackWas = 0;
        }
        lastAttackChoosingWas = 0;
        return lastAttackType;
    }

    bool IsComboFinished => controller.Fight switch
    {
        PlayerFight { currentAttackSet: { } set } hero => set.GetLastAttack(controller) == hero.CurrentAttack,
        EnemyFight { attackSets: var sets, CurrentAnimAttackSetIndex: var at } steered => (uint)at >= sets.Length || sets[at].attacks is not [.., var last] || last == steered.CurrentAttack,
        _ => true,
    };

    // Presses the button for this attack. Returns 1 if the stick must point up for it, otherwise 0.
    float PressAttack(NextAttack attack)
    {
        switch (attack)
        {
            case NextAttack.normalAttack or NextAttack.upAttack: Inputs.SetInputValue(InputType.attack, true); break;
            case NextAttack.heavyAttack: Inputs.SetInputValue(InputType.heavyAttack, true); break;
            case NextAttack.charged:
                Inputs.SetInputValue(InputType.controlledAction, true);
                Inputs.SetInputValue(InputType.controlledActionHold, true);
                break;
            case NextAttack.powerup: Inputs.SetInputValue(type is IAType.Fight or IAType.Friend ? InputType.powerUpHold : InputType.powerUp, true); break;
            case NextAttack.grab: Inputs.SetInputValue(InputType.grab, true); break;
            case NextAttack.controlled when type != IAType.AttackEnemies: Inputs.SetInputValue(InputType.changePlayer, true); break;
        }
        return attack == NextAttack.upAttack ? 1 : 0;
    }

    void Fight()
    {
        if (inJumpZoneBehavior)
        {
            JumpInZone();
            if (controller.GetIsControlled()) Inputs.SetInputValue(InputType.changePlayer, true);
            return;
        }
        var opponent = ClosestRival();
        var bonus = noBonusTime > 0 ? null : BonusManager.GetClosestBonus(controller.GetPosition(), true);
        bool flees = IsChildHero || opponent != null && !opponent.GetDamageReceiverActivated();
        bool wantsBonus = bonus != null && (flees || opponent == null || DistanceTo(bonus.Transform.Position) < DistanceTo(opponent.GetPosition()));
        var goal = wantsBonus ? bonus.Transform.Position.Flat() : opponent == null ? PointNear(Place) : flees ? PointFarFrom(opponent) : opponent.GetRigidPosition();
        bool isPoint = wantsBonus || opponent == null || flees;
        FightToward(goal, !isPoint, opponent, (opponent != null || bonus != null ? 1 : 2) * minDistToMoveX);
    }

    void AttackEnemies()
    {
        var opponent = ClosestFoe(everywhere: true);
        bool strikes = opponent != null && !IsChildHero && opponent.GetDamageReceiverActivated();
        FightToward(opponent == null ? PointNear(Place) : strikes ? opponent.GetRigidPosition() : PointFarFrom(opponent), strikes, opponent, minDistToMoveX);
    }

    void GatherBonuses()
    {
        var opponent = GatherBonusesChooseTarget(out bool attacks, null, out var target);
        FightToward(target.Flat(), attacks, opponent, minDistToMoveX);
    }

    // Goes to the goal, or attacks the opponent there. Returns whether the hero attacks.
    bool FightToward(Vector2 goal, bool mayAttack, Custom2DController opponent, float close)
    {
        var step = GetNextTarget(goal);
        var way = step.newTarget - Place;
        bool isClose = MathF.Abs(way.X) < close, isTurned = Sign(way.X) == controller.GetSpriteDirection();
        float rests = isTurned || isClose && type != IAType.AttackEnemies ? 0 : TurningStickTilt * Sign(way.X), up = 0;
        if (inAttackAIZone) Inputs.SetInputValue(InputType.attack, true);
        else if (mayAttack && step.canAttack && Vector2.Distance(goal, Place) <= distanceHit)
        {
            guide.ResetPushTime();
            if (type == IAType.Friend && IsOverhead(opponent)) LeapUp();
            else if (opponent != null) up = PressAttack(GetNextAttack(Vector2.Distance(goal, Place), opponent));
            if (type == IAType.Friend && goal.Y - Place.Y > OverheadHeight) up = 1;
        }
        else
        {
            if (type != IAType.AttackEnemies) ControlledSpecificBehavior(step);
            if (type is IAType.Fight or IAType.GatherBonuses) lastAttackWas = 0;
            Press(step.held, !guide.GoesStraightToGoal ? step.held.Stick : isClose ? rests : Sign(way.X));
            Dodge(opponent);
            if (step.shouldDash) DashToward(way);
            return false;
        }
        Dodge(opponent);
        Inputs.SetInputValue(InputType.horizontal, rests);
        Inputs.SetInputValue(InputType.vertical, up);
        return true;
    }

    // Whether the foe must be hit in a jump: some stand on long legs and can only be hurt higher up.
    bool IsOverhead(Custom2DController foe) => foe != null && foe.damageReceiverCollider != null && foe.damageReceiverCollider.Bounds.Min.Y - Place.Y > distanceHit;

    void LeapUp()
    {
        bool canJump = controller.IsGrounded || controller.RigidB2D.Velocity.Y <= 0 && controller.AvailableJumps > 0;
        Inputs.SetInputValue(InputType.jump, canJump && !HasJustPressedJump);
        Inputs.SetInputValue(InputType.jumpHold, true);
    }

    // Dashes out of a combo that hits the hero from the front.
    void Dodge(Custom2DController opponent)
    {
        if (!controller.IsAnimatorStateWithTagActive("Hit") || opponent != null && opponent.GetSpriteDirection() == controller.GetSpriteDirection()) return;
        if (Dice.Shared.Chance(dashOnHitChanceRatio)) Inputs.SetInputValue(InputType.dash, controller.GetSpriteDirection());
    }

    float DistanceTo(Vector3 place) => Vector2.Distance(place.Flat(), Place);
    Vector2 PointNear(Vector2 place) => currentGraph.PlaceOf(currentGraph.ClosestTo(place));

    Vector2 PointFarFrom(Custom2DController opponent)
    {
        var places = currentGraph.GetPointsWorldSpace2D();
        return places[TavikPath.GetIndexOfFarthest(places, opponent.GetRigidPosition())];
    }

    Custom2DController ClosestRival()
    {
        Custom2DController closest = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero != controller && (closest == null || DistanceTo(hero.GetPosition()) < DistanceTo(closest.GetPosition()))) closest = hero;
        return closest;
    }

    Custom2DController ClosestFoe(bool everywhere)
    {
        Custom2DController closest = null;
        if (!EnemiesManager.singleton.Is(out var manager)) return null;
        foreach (var category in manager.GetAllEnemiesPerCategory())
            foreach (var fight in category.fightCompList)
                if (fight != null && fight.controller.Is(out var foe) && (everywhere || IsWorthFighting(foe)) && (closest == null || DistanceTo(foe.GetPosition()) < DistanceTo(closest.GetPosition()))) closest = foe;
        return closest;
    }
}
