/// The tuning of the whole game.
public partial class GlobalGameParam : Asset
{
    // Build and flow switches.
    public bool demoCut, useOldCamera, allLevelsAlwaysLoaded, poolPlayers = true;
    public float timeBeforeUnspawnAfterControllerDisconnect = 10;
    public bool noGCCollect = true, timeGhost, enableCoop, alwaysResetPlayerChoosePvP, canGodModeDuringPVP;
    public SceneObject defaultPvPControllable;

    // Movement.
    public float lowBonusRateRatio = 2.5f, highBonusRateRatio = 0.5f, backwardSpeedRatio = 0.5f, fastFallGravityRatio = 2,
        ratioGravityStickOnWall = 0.25f, timeAfterFallingWhenPlayerStillCanJump = 0.2f, delayBeforeFastFall = 0.5f;
    public ChangeTransformRigidbodyRandom.ChangeRigidbody2DValues changeRigidbody2DValuesInThrownState;
    public float cornerTriggerForceRatioPlayerDash = 0.5f, forceOnLeaveCliffHangerRatio = 1, minimumHorizontalMove = 0.65f,
        minimumHorizontalStickValueToMove = 0.1f, thrownBaseForce = 1000, thrownBaseDuration = 0.1f,
        minimumTimeAfterDashToJump = 0.2f, resetDirectionRoofCD = 0.25f, gravityInertiaPlayer = 1.5f,
        gravityInertiaDampingPlayer = 1, yDownFallPlatform = 0.7f;
    public Curve dashColorChangeDuringTime;
    public float minimumHorizontalStickValueToRun = 0.5f, minimumHorizontalWalkMove = 0.3f, maxSlopeAngle = 60,
        maxSlopeStep = 45, slopeStep = 0.1f, slopeFactorAsc = 10, slopeFactorDesc = 100, slopeMaxYMouvement = 1,
        angularGroundForce = 50, pushFactor = 200;
    public bool inversedInputInInvGrav;

    // Collectibles and ranks.
    public int maxCheckpointBonus = 20, coinSmallValue = 1, coinMediumValue = 2, coinLargeValue = 5;
    public float CollectibleRatio = 0.7f, lifeManaCollectibleRatio = 0.4f;
    public int totalCoins = 2700, totalScrolls = 29, totalKeys = 81, tutorialCoinCount = 150, tutoriallKeyCount = 3;
    public string lifeCollectible = "", manaCollectible = "";
    public float goldRankRatio = 0.7f, silverRankRatio = 0.3f;
    public int rankWorstDeathCount = 15;
    public float rankWorstTimeDiff = 6, rankTimeFactor = 1, rankDeathFactor = 1, rankCoinsFactor = 1;

    // Enemies and deaths.
    public float distanceEnemiesStartAttack = 4, maxZRandomEnemies = 1, maxYRandomEnemies = 1, maxScaleRandomEnemies = 0.1f;
    public Vector3 entityPositionToCenter = new(0, 2, 0);
    public int maxLavaMonsterCount = 30;
    public float yforceOnDeath = 100;
    public Curve yModificationOnDeath;
    public float xforceOnDeath = 100;
    public Curve xModificationOnDeath;
    public float deathDurationOffset, torqueToAddOnDeath, minRandomMultiplierDeathForces = 0.5f,
        maxRandomMultiplierDeathForces = 2;
    public string fxOnEnemyDeath = "";

    // Hits, freeze frames and combat.
    public float freezeFrameDelay = 0.5f, freezeFrameTime = 0.5f, freezeFrameFadeInTime = 0.5f, freezeFrameFadeOutTime = 0.5f,
        lifeRatioOnResurection = 0.25f;
    public int maxDeathBeforeSkipWindow = 15;
    public string skipWindowTitle = "", skipWindowDesc = "";
    public bool freezeAlsoAppliedToAttacker = true;
    public float timeBeforeResetCombo = 1, ratioGravityAttackInAir = 0.25f, XMoveAttackInAir = 0.25f, minStunDuration = 1.5f;
    public bool stunAll, stunWhenPlayersAreHit;
    public float stunDurationBonusPerUnitSize = 1, invincibilityDurationAfterRespawn = 3;
    public bool canGrabOtherPlayersInAdventure;
    public float ejectedPlayersCannotMoveRatio = 0.3f, animRatioCanMoveAgainEjected = 0.8f,
        timeBeforeBeingAbleToPerformActions = 1.5f, comboMeterManaPerCombo = 1;
    public bool resetComboMeterIfHitNothing, canAlwaysDashDuringAttacks = true;
    public float yValUpAttack = 0.9f, yValDownAttack = -0.5f, dashColorChangeEvery = 1;

    // Player count and difficulty.
    public float ratioDamageReceivedTwoPlayers = 1, ratioDamageReceivedThreePlayers = 1, ratioDamageReceivedFourPlayers = 1,
        ratioDamageDoneTwoPlayers = 1, ratioDamageDoneThreePlayers = 1, ratioDamageDoneFourPlayers = 1,
        ratioDamageDoneTwoPowerupPlayers = 1, ratioDamageDoneThreePowerupPlayers = 1, ratioDamageDoneFourPowerupPlayers = 1;
    public DifficultyMode.Difficulty initialDifficulty = DifficultyMode.Difficulty.Normal;
    public float damageReceivedRatioEasyMode = 0.5f, damageReceivedRatioHardMode = 2,
        damageReceivedByEnemiesRatioEasyMode = 1.25f, damageReceivedByBossRatioEasyMode = 1.1f,
        damageReceivedByEnemiesRatioHardMode = 0.75f, damageReceivedByBossRatioHardMode = 0.9f,
        additionalStunLimitEnemyHardMode = 1, additionalStunLimitEnemyEasyMode = -1;
    public int maxCheckpointBonusEasyMode = 15;
    public float lifeRatioOnResurectionEasyMode = 0.75f, deadSoulTimeToScaleRatioEasyMode = 0.5f;
    public bool soulResurectOnStatuesOnlyhard;

    // Abilities, aiming and grabbing.
    public bool chargedAttackAvailable = true, heavyDownAttacksAvailable, noNeedDirectionForMoving;
    public float aimingSpeed = 5, aimingSpeedSlow = 5, switchRatioAimingSpeed = 1;
    public Curve aimingSpeedDependingOnStickMagnitude;
    public float maxUpGrabAngle = 45, maxDownGrabAngle = 45, timeBeforeLeaveGrab = 4, backwardGrabDistRatio = 0.3f,
        thrownStayInTheAirRatio = 1, timeBeforeGrabSameLantern = 0.5f;

    // Effects and camera.
    public FxList fxList;
    public bool hitFxFlip = true, hitFxRotate = true, underworldSoulCameraFocus;
    public float zOffsetWhenPlayersFarFromEachOther = 10, maxZCamera = 100, normalCameraFoV = 60,
        normalTimeBeforeDeathPlayerOffCam = 3, cameraFrameSpeed = 5, cameraFrameSpeedWhenInside = 25, cameraFrameFadeOutTime = 1,
        distanceFromCamSpawnerActive = 200, minDistSlowWhenChangeMinMaxFrame = 30, cameraFrameStartSmoothingRatio = 0.2f,
        cameraTriggerTimeRatio = 10;
    public bool allowCameraFrameZoom;
    public float cameraInterpolateZoomRatioPerDist = 0.1f, maxCameraInterpolateTime = 7.5f, fastCineRatioDist = 0.025f,
        fastCineMinTimePerTarget = 1, fastCineMaxTimePerTarget = 3, fastCineTimeStayPerTarget = 0.5f;
    public Curve followRailInCurveInfluence, followRailOutCurveInfluence, influenceCamOutCurveInfluence;

    // Colours, HUD and hit feedback.
    public Color[] playersColor = [], teamColors = [];
    public Color controllableColor, bossLifeBarBaseColor, bossLifeBarAllyColor, neutralColor = Color.White;
    public bool blockPellwin, blockYestin, blockVozeruRari;
    public float loadingFadeTime = 1;
    public bool noArrowOnPlayersInAdventure = true;
    public float portraitVibrationOnHitSpeed = 10, portraitVibrationOnHitDuration = 1, lowLifeRatio = 0.2f;
    public Color playerAndUIColorOnLowLife = Color.Red;
    public Curve redDurationDependingOnLifeRatio, whiteDurationDependingOnLifeRatio;
    public SceneObject aimingUIArrowPrefab;
    public InputVisual.ControllerEntry currentInputVisualControllers;
    public float inputNeedImageAlpha = 1;
    public bool displayInputGlyph = true, displayOutOfCamWarning = true;
    public float minimumDmgValueToEnemiesToVibrate = 3, maxClampDmgValueToEnemiesVibration = 10,
        VibrationDurationDmgToEnemies = 0.5f, minClampDmgValueToPlayerVibration = 3, maxClampDmgValueToPlayerVibration = 10,
        VibrationDurationDmgToPlayer = 0.25f;
    public bool OverrideHitFxOnEnemiesAddedInsteadOfReplaced = true;
    public Color enemyColorOnHit = new(0.5f, 0.5f, 0.5f);
    public float enemyTimeInNormalColor = 0.05f, enemyTimeInHitColor = 0.05f, enemyTotalTimeChangeColor = 0.15f;
    public Color playerColorOnHit = Color.Red;
    public float playerTimeInNormalColor = 0.05f, playerTimeInHitColor = 0.05f, playerTotalTimeChangeColor = 0.25f,
        graphicsVibrationDuration = 0.25f, graphicsVibrationSpeed = 20, playerGraphicsVibrationSpeed = 2;
    public bool physicFreezeInPVP;
    public float maxClampDmgValueToFxScale = 5, freezeAnimFromPVPHitsRatio = 1, freezePhysicFromPVPHitsRatio = 1,
        maxHitForceMagnitude = 1000, maxHitForceDuration = 2, forceOnHitDefendingEnemy = 200, lifeBarFadeInTime = 1,
        lifeBarRemainTime = 3, lifeBarFadeOutTime = 1.5f;

    // Audio events.
    public bool canRandomStartSound = true;
    public string rk_HitSoundEvent = "HitBy_PC_RK", rk_HitHeavySoundEvent = "HitBy_PC_RK_Heavy",
        miniAirDash_SoundEvent = "PC_Dash_Mini", airDash_soundEventToPlay = "PC_Dash", ys_HitSoundEvent = "HitBy_PC_BR",
        ys_HitHeavySoundEvent = "HitBy_PC_BR_Heavy", br_HitSoundEvent = "HitBy_PC_YS",
        br_HitHeavySoundEvent = "HitBy_PC_YS_Heavy", pw_HitSoundEvent = "HitBy_PC_PW",
        pw_HitHeavySoundEvent = "HitBy_PC_PW_Heavy", deathAdventureSoundEvent = "DeathAdventure",
        deathPvpOneLife = "DeathPvpOneLife", deathPvpFinal = "DeathPvpFinal", onExitSoundSuffix = "_Exit",
        enemy_Hit_Defend_IA_Sound = "Enemy_Hit_Defend_IA", enemy_Hit_Player_Sound = "Enemy_Hit_Player",
        enemy_Hit_Controlled_Sound = "Enemy_Hit_Controlled", endOfFightSoundEvent = "_Evt_Fight_Jingle_End",
        projectile_Hit_Player = "Projectile_Hit_Player", dialog_StopDialogOnLastOne = "", pauseMenuEnter = "Menu_Pause_Enter",
        pauseMenuExit = "Menu_Pause_Exit", pauseMenuPvpOnlineEnter = "Menu_Pause_Enter_PVP",
        pauseMenuPvpOnlineExit = "Menu_Pause_Exit_PVP", scrollMenuFirstTime = "", game_Map_Exit = "Game_Map_Exit";
    public float game_Map_Exit_duration = 3.5f;
    public string menu_validateMediumSoundEvent = "", menu_cancelMediumSoundEvent = "", menu_switchMediumSoundEvent = "",
        menu_validateLightSoundEvent = "", menu_cancelLightSoundEvent = "", menu_switchLightSoundEvent = "",
        menu_switchOptionSoundEvent = "UI_Menu_Gen_Option_Switch", menu_switchPaperSoundEvent = "UI_Menu_PVP_Map_Switch";

    // Features and build.
    public bool endOfLevelScore = true, adventureLevelSelector = true, pvpOptions = true;
    public SceneObject respawnPathTriggerPrefab, genericFluidEffector;
    public bool newAnimSystem;
    public float timeReverseGravity = 0.5f;
    public bool allAnimHalfFPS = true;
    public float distWallNearAnim = 5;
    public string curVersion = "";
    public bool addSlashOnSwitchBundlePath = true, smokeTest;
    public ResolutionMode switchResolution = ResolutionMode.r1600x900;
    public int switchQuality;
    public bool useSceneBundles, switchResolutionChangesWithMode = true, analyticsEnabled;
    public SceneObject godModeUI;
}

public enum ResolutionMode { r1920x1080 = 0, r1600x900 = 1, r1280x720 = 2 }
