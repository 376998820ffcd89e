namespace Brondelix.Content;

/// The tuning of the whole game, where it differs from the defaults.
public class GameTuning : ContentPart
{
    public static readonly GlobalGameParam Game = new()
    {
        newAnimSystem = true,               // characters are drawn from baked frames
        allAnimHalfFPS = false,             // 45 baked frames a second
        minimumHorizontalWalkMove = 0.28f,  // must stay below 0.3: from that speed on, the steps of a walking hero can't be heard
        fxList = CharacterEffects.Catalogue,
        noArrowOnPlayersInAdventure = false,
        minimumTimeAfterDashToJump = 0.12f,
        dashColorChangeDuringTime = Curve.Line(0, 0, 1, 1),
        canGrabOtherPlayersInAdventure = true,
        aimingUIArrowPrefab = Prompts.AimingArrow(),
        aimingSpeed = 170,              // degrees a second, with keys
        aimingSpeedSlow = 80,
        aimingSpeedDependingOnStickMagnitude = Curve.Line(0, 0.5f, 1, 4),
        changeRigidbody2DValuesInThrownState = new() { changeLlinearDrag = true, linearDrag = 0.2f, changeGravityScale = true, gravityScale = 9 },
        timeBeforeBeingAbleToPerformActions = 0.45f,        // early enough for a thrown hero to strike before he lands
        forceOnLeaveCliffHangerRatio = 0.3f,
        loadingFadeTime = 0.3f,         // seconds: short, so that levels change quickly
        enableCoop = true,
        timeGhost = true,
        tutorialCoinCount = 100,        // pips: the price of the first skins
        lifeCollectible = PickupEffects.DroppedHeart,
        manaCollectible = PickupEffects.DroppedPowerLight,
        bossLifeBarBaseColor = Color.Hex("#ff626c"),
        bossLifeBarAllyColor = Color.Hex("#b2f06a"),
        playersColor = [Color.Hex("#ff9240"), Color.Hex("#b2e65a"), Color.Hex("#f09cff"), Color.Hex("#5ad6ee")],
        ys_HitSoundEvent = "HitBy_PC_YS",
        ys_HitHeavySoundEvent = "HitBy_PC_YS_Heavy",
        br_HitSoundEvent = "HitBy_PC_BR",
        br_HitHeavySoundEvent = "HitBy_PC_BR_Heavy",
        stunDurationBonusPerUnitSize = 0,       // or a hero who lands a stunning blow would hang in the air for five seconds
        maxClampDmgValueToFxScale = 4,
        enemyTimeInNormalColor = 0.04f,
        enemyTotalTimeChangeColor = 0.09f,      // seconds: time for one flash
        lifeBarFadeOutTime = 0.3f,
        fxOnEnemyDeath = FightEffects.FoeGone,
        distanceEnemiesStartAttack = 24,
        backwardSpeedRatio = 0.75f,     // enemies step back a little slower than they walk forward, but fast enough to make room soon
        maxZRandomEnemies = 0.04f,
        xforceOnDeath = 0.7f,           // units in a physics step
        yforceOnDeath = 0.9f,
        xModificationOnDeath = Curve.Line(0, 1, 1, 0.2f),
        yModificationOnDeath = Curve.Line(0, 1, 1, -1.6f),
        lowLifeRatio = 0.25f,
        whiteDurationDependingOnLifeRatio = Curve.Line(0, 0.55f, 1, 0.2f),
        redDurationDependingOnLifeRatio = Curve.Constant(0.12f),
        ratioDamageDoneTwoPlayers = 0.65f,      // share of the damage of a blow that a boss takes when two play
        ratioDamageDoneThreePlayers = 0.5f,
        ratioDamageDoneFourPlayers = 0.42f,
        ratioDamageReceivedThreePlayers = 1.1f,
        ratioDamageReceivedFourPlayers = 1.2f,
        hitFxRotate = false,            // sparks of hits are mirrored instead
        normalCameraFoV = Plane.FieldOfView,
        zOffsetWhenPlayersFarFromEachOther = 26,
        maxZCamera = 110,
        cameraFrameSpeed = 8,
        allowCameraFrameZoom = true,
        cameraFrameFadeOutTime = 0.5f,
        cameraTriggerTimeRatio = 2.5f,
        influenceCamOutCurveInfluence = new(new CurveKey(0, 0), new CurveKey(1, 1, 2, 2)),      // when a camera zone stops pulling at the camera, its pull weakens quickly at first
        currentInputVisualControllers = ButtonGlyphs.Pads,
        skipWindowTitle = "Skip/SkipTitle",
        skipWindowDesc = "Skip/SkipText",
        dialog_StopDialogOnLastOne = Speakers.StopVoicesEvent,
        menu_validateMediumSoundEvent = "Menu_Validate",
        menu_cancelMediumSoundEvent = "Menu_Cancel",
        menu_switchMediumSoundEvent = "Menu_Switch",
        menu_validateLightSoundEvent = "Menu_Validate_Light",
        menu_cancelLightSoundEvent = "Menu_Cancel_Light",
        menu_switchLightSoundEvent = "Menu_Switch_Light",
    };

    static GameTuning()
    {
        LevelPickups[] finds = [.. Garden.Stages.Select(stage => stage.Card.Pickups)];
        (Game.totalCoins, Game.totalScrolls, Game.totalKeys) = (finds.Sum(each => each.PurseValue), finds.Sum(each => each.Playbills), finds.Sum(each => each.Keys));
    }

    public static FogSettings Fog() => new()
    {
        globalAlphaAnimateFromScriptCurve = Curve.Line(0, 0, 1, 1),
        globalAlphaAnimateFromHooverCurve = Curve.Through(new(0, 0), new(0.3f, 0.7f), new(1, 1)),
        globalAlphaAnimateFromHooverCurve_BackToNormal = Curve.Through(new(0, 0), new(0.7f, 0.3f), new(1, 1)),
        fogAnimateZFromHooverCurve = Curve.Through(new(0, 0), new(0.3f, 0.7f), new(1, 1)),
        fogAnimateWFromHooverCurve = Curve.Line(0, 0, 1, 1),
    };

    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.GLOBAL_PARAM_GAME_NAME, Game);
        pack.AddResource(GlobalParam.GLOBAL_PARAM_EDITOR_NAME, new GlobalEditorParam
        {
            vertexColorUVDebugMat = new("Sprite") { Name = "Vertex colours" },
            velocityMaterial = new("Velocity") { Name = "Speeds" },
            clippingMaterial = new("Clipped") { Name = "Cut off" },
        });
        pack.AddResource(GlobalParam.GLOBAL_PARAM_NETWORK_NAME, new GlobalNetworkParam());
        pack.AddResource(FogSettingGet.FOGSETTING_NAME, Fog());
        pack.AddResource(nameof(CameraRatioHandler), ScreenShapes.All);
        pack.AddResource("DebugParameters", new DebugParameters());
    }
}
