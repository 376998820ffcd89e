// Written next: what stands here throws until then.
public partial class Custom2DController
{
    // life
    public virtual void UpdateCharacterCollider() => throw new NotImplementedException();
    public virtual void UpdateAnimationParameters() => throw new NotImplementedException();
    public virtual void OnCollisionWithGround(Contact col) => throw new NotImplementedException();
    public virtual void SetToSecondaryGround() => throw new NotImplementedException();
    public virtual void SetToNormalGround() => throw new NotImplementedException();
    public virtual void FallFromOnWayPlatform() => throw new NotImplementedException();
    public virtual void MeshDirectionChoose(float horizontal, bool force, bool forceFlip, float minHorChangeRatio, bool verticalMin) => throw new NotImplementedException();
    public virtual void OnPerformUturn() => throw new NotImplementedException();
    public virtual void EnableCharacterCollider(bool enabled) => throw new NotImplementedException();
    public virtual void EnableCharacterColliderWhenPossible() => throw new NotImplementedException();
    public virtual void ToPlayOnBounce() => throw new NotImplementedException();
    public virtual void StartAvoidObstacle(SceneObject obstacle) => throw new NotImplementedException();
    public virtual void StopAvoidObstacle() => throw new NotImplementedException();
    public virtual void SetIsInAvoidObstacle() => throw new NotImplementedException();
    public virtual void BeforeRelease() => throw new NotImplementedException();
    public virtual void ResetAll() => throw new NotImplementedException();
    public virtual void Resurect() => throw new NotImplementedException();
    public virtual void UnspawnRelated() => throw new NotImplementedException();
    public virtual void OnFightColliderHit(float attackValue, bool generatePowerup) => throw new NotImplementedException();
    public virtual void OnReceiveDamage(float attackValue) => throw new NotImplementedException();
    public virtual void HideAll(bool hideGraphics) => throw new NotImplementedException();
    public virtual void ShowAll() => throw new NotImplementedException();
    public virtual void IKDisable() => throw new NotImplementedException();
    public virtual void IKEnable() => throw new NotImplementedException();
    public virtual void OnPrepareBuild() => throw new NotImplementedException();
    public virtual void OnInstantiate() => throw new NotImplementedException();
    public virtual void OnRelease() => throw new NotImplementedException();
    public virtual void ResetSkeletonPose() => throw new NotImplementedException();
    public virtual void ResetBonesToSetupPose() => throw new NotImplementedException();
    public override void Death(SceneObject killer) => throw new NotImplementedException();
    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier, SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset) => throw new NotImplementedException();
    public override void FlipCharacter(bool force) => throw new NotImplementedException();
    public override void AddForceToRigidBody(Vector2 force, bool fromExternal) => throw new NotImplementedException();
    public override bool CanBounce() => throw new NotImplementedException();
    public override void SetPushed(bool isPushed, Transform origin, bool disable) => throw new NotImplementedException();
    public override void OnScaleChange(Vector3 change) => throw new NotImplementedException();
    // forces
    public void AddForceToRigidBodyImpulse(Vector2 force) => throw new NotImplementedException();
    public void AddTorqueToRigidBody(float force) => throw new NotImplementedException();
    public void AddTorqueToRigidBodyImpulse(float force) => throw new NotImplementedException();
    public void AddForceStart(float xForce) => throw new NotImplementedException();
    public void UpdateForceValue(float xForce) => throw new NotImplementedException();
    public void AddForceStop() => throw new NotImplementedException();
    // queries
    public bool IsAbilityAvailable(AbilityType type) => throw new NotImplementedException();
    public bool IsAbilityOveride(AbilityType type) => throw new NotImplementedException();
    public bool GetIsEnemy() => throw new NotImplementedException();
    public int UniquePlayerPrefabID { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void ResetUniquePlayerPrefabId() => throw new NotImplementedException();
    public PlayerPrefabType GetPlayerPrefabType() => throw new NotImplementedException();
    public bool IsPlayerPrefabType(PlayerPrefabType mask) => throw new NotImplementedException();
    public int GetIdPlayerUI_ID() => throw new NotImplementedException();
    public void UpdatePlayerInput(int id) => throw new NotImplementedException();
    public void SendMessageToStateMachine(Enum message, object value) => throw new NotImplementedException();
    public PlayerFight FightP => throw new NotImplementedException();
    public EnemyFight FightE => throw new NotImplementedException();
    public Controller2DFightComponent Fight2D => throw new NotImplementedException();
    public PlayerControllerCustom PlayerController => throw new NotImplementedException();
    public AI2DController Ai2DController => throw new NotImplementedException();
    public WallCheck[] Wallchecks => throw new NotImplementedException();
    public Collider[] PhysicColComp => throw new NotImplementedException();
    public Collider GetPhysCol() => throw new NotImplementedException();
    public RigidBody GetRigidBody2D() => throw new NotImplementedException();
    public bool EnableInputs { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool WillNeverMove { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public SceneObject ArrowIcon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public SceneObject LifeBar { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool Ejected { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool LastHitWasStun { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 VisualCenterOffset => throw new NotImplementedException();
    public Vector3 GetScale() => throw new NotImplementedException();
    public void UpdateLastScale() => throw new NotImplementedException();
    public void ResetScale() => throw new NotImplementedException();
    public void DesactivateDamageReceiver(bool changeCanReceiveDamage) => throw new NotImplementedException();
    public void ActivateDamageReceiver() => throw new NotImplementedException();
    public void ActivateDamageReceiver(float time) => throw new NotImplementedException();
    public void EffectiveActivateDamageReceiverCol() => throw new NotImplementedException();
    public void BlockDamageReceiverChanges() => throw new NotImplementedException();
    public void UnBlockDamageReceiverChanges() => throw new NotImplementedException();
    public bool GetDamageReceiverActivated() => throw new NotImplementedException();
    public bool GetNoDamageReceiverNoDash() => throw new NotImplementedException();
    public void InvincibleBonus() => throw new NotImplementedException();
    public void UpdateFluidEffector() => throw new NotImplementedException();
    public void UpdateRotation() => throw new NotImplementedException();
    public void EnableGroundCheck() => throw new NotImplementedException();
    public void DisableGroundCheck() => throw new NotImplementedException();
    public void EnableCollidersBoneFollowers(bool enable) => throw new NotImplementedException();
    public void SetCollidersBoneFollowersToFixedUpdate(bool isFixed) => throw new NotImplementedException();
    public void InitOneWayCollider() => throw new NotImplementedException();
    public void StartFreezeCoroutines(float anim, float physic, float cooldown, bool delayCanApplyDamage) => throw new NotImplementedException();
    public void StopFreezeCoroutines() => throw new NotImplementedException();
    public void UnFreezeAnimation() => throw new NotImplementedException();
    public float WalkSpeed => throw new NotImplementedException();
    public float RunSpeed => throw new NotImplementedException();
    public float MaxWalkSpeedX => throw new NotImplementedException();
    public float MaxRunSpeedX => throw new NotImplementedException();
    // gravity and ground
    public bool HandleGravity(int layerGround, bool useEntityRotation) => throw new NotImplementedException();
    public float GetGravityFactor(int layerGround, bool useEntityRotation) => throw new NotImplementedException();
    public float ApplyGravityInertia(float gravityFactor, float gravityToApply) => throw new NotImplementedException();
    public void ApplyGravity(float gravityFactor, float gravityToApply) => throw new NotImplementedException();
    public void ResetGravityInertia() => throw new NotImplementedException();
    public float CustomGravity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void SetIsGrounded(bool isG) => throw new NotImplementedException();
    public float TimeSinceGrounded() => throw new NotImplementedException();
    public void AlignToGround(float alignToGroundRatio) => throw new NotImplementedException();
    public void InstantAlignToGround() => throw new NotImplementedException();
    public void AlignToGroundWithRaycast(bool notGroundedToo, float rotationspeed) => throw new NotImplementedException();
    public void AlignToGroundWithMultipleRaycast(bool notGroundedToo, float rotationspeed) => throw new NotImplementedException();
    public void FlipCharacterVertical() => throw new NotImplementedException();
    public void StartVerticalUturnProcess() => throw new NotImplementedException();
    public void FallFromRoof() => throw new NotImplementedException();
    public void GravityChange() => throw new NotImplementedException();
    public bool WalkOnRoof() => throw new NotImplementedException();
    public bool IsOnSafePlace(bool cornerIsSafe, bool canBeOffGroundParam) => throw new NotImplementedException();
    public void StickOnMovingPlatform() => throw new NotImplementedException();
    public Vector2 GroundVelocity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 GroundMovement { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    // jumps
    public bool PerformJump(Quaternion rot, bool forceJumpAnim = false) => throw new NotImplementedException();
    public bool PerformJump(int jumpIndex, int animJumpIndex, Quaternion rot, bool force) => throw new NotImplementedException();
    public void UpdateJump(float ratio) => throw new NotImplementedException();
    public void UpdateEnemyJump() => throw new NotImplementedException();
    public void EnemyJumpRandom() => throw new NotImplementedException();
    public void AddJumpDuration(float ratio) => throw new NotImplementedException();
    public void PerformInfiniteJump(Quaternion rot) => throw new NotImplementedException();
    public void SetGlindingCD(float cd) => throw new NotImplementedException();
    public void SetGlinding(bool glide) => throw new NotImplementedException();
    public float GetGlidingDistance() => throw new NotImplementedException();
    public bool IsJumping { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    // facing and walls
    public void EffectivePerformUturn() => throw new NotImplementedException();
    public void SetCanFlipCharacter(bool val) => throw new NotImplementedException();
    public void UpdateCanFlip() => throw new NotImplementedException();
    public float GetDirection() => throw new NotImplementedException();
    public bool GetWallAtLeft() => throw new NotImplementedException();
    public bool GetWallAtRight() => throw new NotImplementedException();
    public bool IsGoingToWall() => throw new NotImplementedException();
    public void SetWallCurrentDirection() => throw new NotImplementedException();
    public void UnsetWallCurrentDirection() => throw new NotImplementedException();
    public void SetWallBackDirection() => throw new NotImplementedException();
    public void UnsetWallBackDirection() => throw new NotImplementedException();
    public void RefreshWallFrontAnim() => throw new NotImplementedException();
    public bool WallFrontNear() => throw new NotImplementedException();
    public float GetWallFrontAngle() => throw new NotImplementedException();
    public void UpdateWallForce() => throw new NotImplementedException();
    public void RefreshWalls() => throw new NotImplementedException();
    // slides, dashes, colliders
    public void SetSlide(bool slide, SlideTriggerParam param) => throw new NotImplementedException();
    public void UpdateSlideCheck() => throw new NotImplementedException();
    public bool CanGoToSlide() => throw new NotImplementedException();
    public void SimulateSlide() => throw new NotImplementedException();
    public void InitDashTimer(float dashCooldown) => throw new NotImplementedException();
    public void InitDodgeTimer(float dodgeCooldown) => throw new NotImplementedException();
    public void InitDashTimerIfExist() => throw new NotImplementedException();
    public void InitDodgeTimerIfExist() => throw new NotImplementedException();
    public void InitDashTimerOnUlt(Component behavior, float dashCooldown) => throw new NotImplementedException();
    public void InitDodgeTimerOnUlt(Component behavior, float dodgeCooldown) => throw new NotImplementedException();
    public TavikTimer GetDashTimer() => throw new NotImplementedException();
    public TavikTimer GetDodgeTimer() => throw new NotImplementedException();
    public bool IsDashTimerGood() => throw new NotImplementedException();
    public bool IsDodgeTimerGood() => throw new NotImplementedException();
    public void ResetDashTimer() => throw new NotImplementedException();
    public void ResetDodgeTimer() => throw new NotImplementedException();
    public bool IsNextDashInsteadOfDodge(float rightVert, bool dashButton, float vert) => throw new NotImplementedException();
    public bool IsIsDodgeOrDashGood(float rightVert, bool dashButton, float vert) => throw new NotImplementedException();
    public void DisableAllPhysCol(bool enable) => throw new NotImplementedException();
    public void EnableAllPhysCol(bool enable) => throw new NotImplementedException();
    public void SetAllPhysColAsTrigger(bool enable) => throw new NotImplementedException();
    public void IgnoreCollisionWith(Custom2DController other) => throw new NotImplementedException();
    // bonuses
    public void ReceiveBonus(BonusType bonusType, float bonusValue, float duration, BonusGraphic bonusGraphic, bool instant) => throw new NotImplementedException();
    public float ApplySpeedBonus(float speed) => throw new NotImplementedException();
    public float ApplyDamageBonus(float damage) => throw new NotImplementedException();
    public float ApplyGravityBonus(float gravityToApply) => throw new NotImplementedException();
    public override float GetReceiveDamageMultiplier() => throw new NotImplementedException();
    public float GetRemainingTime(BonusType type) => throw new NotImplementedException();
    public void ResetAllBonuses() => throw new NotImplementedException();
    public void TransferBonusToOtherController(Custom2DController otherController, bool removeCurrentBonuses) => throw new NotImplementedException();
    // control and forms
    public int GetTeam() => throw new NotImplementedException();
    public bool WillControlNpc() => throw new NotImplementedException();
    public bool IsInPowerUp() => throw new NotImplementedException();
    public void GoInTransformation() => throw new NotImplementedException();
    public void GoOutOfTransformation() => throw new NotImplementedException();
    public Custom2DController GoOutOfTransformationInstant() => throw new NotImplementedException();
    public void DesactivateAllForHidingTransformOrControl() => throw new NotImplementedException();
    public void ActivateAllForShowingTransformOrControl() => throw new NotImplementedException();
    public void SetIsInvisible() => throw new NotImplementedException();
    public void ReceiveTrapSmaller(float duration, BonusGraphic bonusGraphic) => throw new NotImplementedException();
    public void SwitchToNormalController(bool isControllerDead) => throw new NotImplementedException();
    public void ReceiveBonusControlled(SceneObject controlledPrefab, float duration) => throw new NotImplementedException();
    public void ForceControlThisControlled(Custom2DController controlledController, bool instantControl) => throw new NotImplementedException();
    public IEnumerator<Wait> EffectiveEndOfControlBonus(Custom2DController controlled, bool instant) => throw new NotImplementedException();
    // reset
    public void ResetBehavior(bool goOutOfTransform, bool changeState, bool resetPhysicCols) => throw new NotImplementedException();
    public void ResetForceToRigidBody() => throw new NotImplementedException();
    public void CheckGroundCheckOnce() => throw new NotImplementedException();
    // looks
    public void ChangeSkin(int id, bool checkInitDone, bool force) => throw new NotImplementedException();
    public void ChangeSkin(string newSkin) => throw new NotImplementedException();
    public void ReinitSkin() => throw new NotImplementedException();
    public void ChangeSkinToNextOne() => throw new NotImplementedException();
    public int GetCurrentSkinID() => throw new NotImplementedException();
    public string GetCurrentSkinName() => throw new NotImplementedException();
    public int GetSkinID(string name) => throw new NotImplementedException();
    public void LoadAllSkins() => throw new NotImplementedException();
    public void RemoveColorId() => throw new NotImplementedException();
    public void SetGhosting(bool value, SkeletonGhostParameters newParams) => throw new NotImplementedException();
    public void ResetSkeletonSlotToSetupPose() => throw new NotImplementedException();
    public void SetAlphaToAllSlots(float alpha) => throw new NotImplementedException();
    public void SetAllSkeletonSlotToColor(Color color) => throw new NotImplementedException();
    public void SetTransformAlpha(float alpha) => throw new NotImplementedException();
    public void SetAlphaToAllSlotsButTransform(float alpha) => throw new NotImplementedException();
    public void FadeInTransformAlpha(float time) => throw new NotImplementedException();
    public void FadeOutAlphaTransformThenDesactivate(float time) => throw new NotImplementedException();
    public void DesactivateGameObject() => throw new NotImplementedException();
    public void EnableShadow() => throw new NotImplementedException();
    public void DisableShadow() => throw new NotImplementedException();
    public void DisableShadowInstant() => throw new NotImplementedException();
    public void ForceShadowHidden(bool force = true) => throw new NotImplementedException();
    public Vector2 GetGrabbedBoneLocalPosition() => throw new NotImplementedException();
    public Vector2 GetGrabbedBonePosition() => throw new NotImplementedException();
    public Vector3 GetBoneFXPosition() => throw new NotImplementedException();
    public float GetBoneFXRotation() => throw new NotImplementedException();
    public Vector3 GetRootBonePosition() => throw new NotImplementedException();
    public Transform LeftFoot => throw new NotImplementedException();
    public Transform RightFoot => throw new NotImplementedException();
    // animator
    public void SetAnimatorSpeed(float speed) => throw new NotImplementedException();
    public void FreezeAnimation(bool update) => throw new NotImplementedException();
    public void SetOldAnimatorSpeed(float newVal) => throw new NotImplementedException();
    public float GetAnimatorStateTotalTime() => throw new NotImplementedException();
    public float GetAnimatorStateLength() => throw new NotImplementedException();
    public string GetCurrentAnimName() => throw new NotImplementedException();
    public string GetCurrentAnimNameNoAlloc() => throw new NotImplementedException();
    public ClipInfo GetCurrentAnimClipInfo() => throw new NotImplementedException();
    public void ResetParameters(Animator animator) => throw new NotImplementedException();
    public void OverrideAnimation(Clip animationToOverride, Clip newAnimationClip) => throw new NotImplementedException();
    public void ReinitOverrideAnim(Clip animationToOverride) => throw new NotImplementedException();
    public void OnAnimEvent(string e) => AnimEvent?.Invoke(e);
    // named members, small ones
    public void AddControllerInitialModifiedPropertyValue(string propertyName, Type propertyType, object propertyValue) => throw new NotImplementedException();
    public void AddFightInitialModifiedPropertyValue(string propertyName, Type propertyType, object propertyValue) => throw new NotImplementedException();
    public void ResetModifiedProperties() => throw new NotImplementedException();
    public void CheckArrowIcon() => throw new NotImplementedException();
    public bool WallCheckContains(Collider col) => throw new NotImplementedException();
    public Vector3 GetCenterPosition() => throw new NotImplementedException();
    public bool CheckSkillUnlocked(SkillType skillType) => throw new NotImplementedException();
}
