// Who a character is, what it can do, and what belongs to it.
public partial class Custom2DController
{
    int? currentUniquePlayerPrefabID;                           // the hero that the character stands for now, if not the one set on its template

    // The same component or character as a more special type; null if it isn't of that type.
    public PlayerFight FightP { get => Fight as PlayerFight; set => Fight = value; }
    public EnemyFight FightE => Fight as EnemyFight;
    public Controller2DFightComponent Fight2D => Fight as Controller2DFightComponent;

    public PlayerControllerCustom PlayerController => this as PlayerControllerCustom;
    public AI2DController Ai2DController => this as AI2DController;

    public override bool GetIsGrounded() => IsGrounded;
    public override bool IsPushed() => Pushed;
    public override bool GetIsPlayer() => isPlayer;
    public override bool GetIsControllable() => isControllable;
    public override bool GetIsControlled() => isControlled;
    public bool GetIsEnemy() => !GetIsPlayerOrControlled();
    public int GetTeam() => 0;

    public bool IsAbilityAvailable(AbilityType type) => AbilitySetPriorityMode switch
    {
        AbilitySetPriority.Global_Priority => GlobalAbilitySet.IsAbilityAvailable(type),
        AbilitySetPriority.Local_Priority => LocalAbilitySets is not null && LocalAbilitySets.IsAbilityAvailable(type),
        AbilitySetPriority.Both => LocalAbilitySets is not null && LocalAbilitySets.IsAbilityAvailable(type) && GlobalAbilitySet.IsAbilityAvailable(type),
        _ => false,
    };

    public bool IsAbilityOveride(AbilityType type) => GlobalAbilitySet.IsAbilityOveride(type);

    /// Which hero the character is; below 0 for none.
    public int UniquePlayerPrefabID { get => currentUniquePlayerPrefabID ?? uniquePlayerPrefabID; set => currentUniquePlayerPrefabID = value; }

    public void ResetUniquePlayerPrefabId() => currentUniquePlayerPrefabID = null;

    public PlayerPrefabType GetPlayerPrefabType() => (PlayerPrefabType)(1 << UniquePlayerPrefabID);

    /// Whether the character is one of these heroes. Characters that aren't heroes always pass.
    public bool IsPlayerPrefabType(PlayerPrefabType mask) => UniquePlayerPrefabID < 0 || GetIsPlayerOrControlled() && (mask & GetPlayerPrefabType()) != 0;

    /// The number of the character's panel on the HUD.
    public int GetIdPlayerUI_ID() =>
        GlobalGameplayManager.singleton.Is(out var manager) && manager.IsPlayerUIDeterminedByPrefab() ? UniquePlayerPrefabID : playerIdInputs;

    public void UpdatePlayerInput(int id)
    {
        if (id < 0) return;
        playerIdInputs = id;
        PlayerInput = playerAI != null && playerAI.active ? null : Input.Player(id);       // null if the computer plays: with a device here, what the computer presses would go unnoticed
    }

    public void SendMessageToStateMachine(Enum message, object value)
    {
        if (stateMachine != null) stateMachine.SendMessageToStateMachine(message, value);
    }

    /// From the character's position to the middle of its visible body.
    public Vector2 VisualCenterOffset =>
        new(visualCenterOffset.X * Transform.LocalScale.X, RigidB2D != null && WalkOnRoof() ? -visualCenterOffset.Y : visualCenterOffset.Y);

    public Vector3 GetCenterPosition() => GetPosition() + VisualCenterOffset.WithZ(0);

    // Speeds, including the effects of a jump and a bonus.
    public float WalkSpeed => ApplySpeedBonus(walkSpeed * RunSpeedModifiedByJumpRatio);
    public float RunSpeed => ApplySpeedBonus(runSpeed * RunSpeedModifiedByJumpRatio);
    public float MaxWalkSpeedX => ApplySpeedBonus(maxWalkSpeedX);
    public float MaxRunSpeedX => ApplySpeedBonus(maxRunSpeedX);

    /// The arrow that tells several players apart.
    public SceneObject ArrowIcon
    {
        get
        {
            if (arrowIcon != null || PlayerNetSpawner.ActiveHardwareCount <= 1) return arrowIcon;
            var soul = PlayerController != null ? PlayerController.underworldSoul : null;
            return ChildWithTag(soul != null ? soul.Transform : Transform, "PlayerArrow");
        }
        set => arrowIcon = value;
    }

    public SceneObject LifeBar { get => lifeBar != null ? lifeBar : ChildWithTag(Transform, "LifeBar"); set => lifeBar = value; }

    static SceneObject ChildWithTag(Transform parent, string tag)
    {
        foreach (var child in parent)
            if (child.Tag == tag) return child.Object;
        return null;
    }

    /// Hides the arrow of characters that walk on walls and ceilings, where it is of no use.
    public void CheckArrowIcon()
    {
        if (ArrowIcon.Is(out var icon) && icon.Get<Image>().Is(out var image)) image.Enabled = maxSlopeAngle < 180;
    }

    // Called by zones in front of low obstacles: heroes who run at an obstacle vault it, and enemies jump over it.
    public virtual void StartAvoidObstacle(SceneObject obstacle) => IsInObstacleTrigger = true;
    public virtual void StopAvoidObstacle() => IsInObstacleTrigger = false;
    public virtual void SetIsInAvoidObstacle() => IsInObstacleTrigger = true;

    public bool CheckSkillUnlocked(SkillType skillType) => SaveManager.GetCurrentSkillSaveData() is { } skills && skills.GetSkillIsUnlock(skillType, 0);

    /// Whether the hero has unlocked his own special skill.
    public bool CheckPlayerSkillIsUnlock() => UniquePlayerPrefabID >= 0 && GetPlayerPrefabType() switch
    {
        PlayerPrefabType.Rasko => CheckSkillUnlocked(SkillType.scenaryMask),
        PlayerPrefabType.Yestin => CheckSkillUnlocked(SkillType.soulMagnet),
        PlayerPrefabType.Borrak => CheckSkillUnlocked(SkillType.coinMagnet),
        PlayerPrefabType.Pellwin => CheckSkillUnlocked(SkillType.regeneration),
        _ => false,
    };

    public bool CoinMagnet() => (SkillTrigger == null || IsHero(PlayerPrefabType.Borrak)) && CheckSkillUnlocked(SkillType.coinMagnet);
    public bool SoulMagnet() => (SkillTrigger == null || IsHero(PlayerPrefabType.Yestin)) && CheckSkillUnlocked(SkillType.soulMagnet);
    public bool DisplaySceneryMask() => IsHero(PlayerPrefabType.Rasko) && CheckSkillUnlocked(SkillType.scenaryMask);

    public bool IsHero(PlayerPrefabType hero) => UniquePlayerPrefabID >= 0 && GetPlayerPrefabType() == hero;
}
