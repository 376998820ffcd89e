using static AssetBundleCustomManager;

/// How the light that each hero drags through the Underworld behaves. Lengths are in units, times in seconds; a gravity below 0 lifts.
public class UnderworldSoulParam : Asset
{
    // The thread.
    // Overridden in content/heroes/souls/UnderworldSoul.cs.
    public float anchorDistance = 12, elasticJumpAnchorDistance = 24;       // length of the thread: at rest; pulled
    public float arrowIconDist = 7;                                         // from a light up to its player's sign
    public float normalSoulMass = 1, groundedSoulMass = 0.1f, soulOnPlatformMass = 1.5f;
    public float groundMassChangeSpeed = 5;
    public float baseGravity = -7, groundedGravity = -100, onPlatformGravity = 7;

    // When a force pushes a hero, it pushes his light too, multiplied by one of these numbers.
    // The first line is for moving platforms. The next two are for everything else, such as the hero's own moves and winds.
    public float ratioPullingForceFromApplySimilarForces = 0.4f, forceFromPlayerRatioApplySimilarForces = 0.3f;
    public float forceFromPlayerRatioPullingElastic = 0.5f, forceFromPlayerRatioOnElasticPlatform = 0.5f, forceFromPlayerRatioDash = 1.15f;
    public float forceFromPlayerRatioOnAir = 0.5f, forceFromPlayerRatioOnGround = 1, defaultForceFromPlayerRatio = 1;
    public float changeForceFromPlayerSpeed = 5;

    // Shooting. `shootButton` and `stopMovingButton` are actions from `ActionId`.
    public int shootButton, stopMovingButton;
    public float shootCD = 0.25f, shootCD_YS = 0.25f, shootCD_BR = 0.25f, shootCD_PW = 0.25f;
    public float shootDist = 5, shootDuration = 0.5f;
    public float arrowFadeSpeed = 2, waitBeforeArrowFade = 0.5f;
    public bool stopMovingWhenShooting = true;
    public string shootAnimName = "IdleToShoot", fallingShootAnimName = "FallingToShoot", suspendedShootAnimName = "SuspendedToAirShoot";
    public string shootToIdleAnimName = "ShootToIdle", shootToFallAnimName = "AirShootToFalling", shootToSuspAnimName = "AirShootToSuspended";

    // The sling: a hero pulls his light back on something elastic, lets go, and flies off with it.
    public bool holdButtonToJump;                                           // off: the sling is pulled by holding the stick down
    public int holdButton, cancelJump;
    public float jumpDuration = 1, jumpForce = 50, jumpNoMoveDuration = 0.3f;
    public Curve jumpForceRatio;
    public float forceRatioPlayerFollowSoulPullingElastic = 50, changeDirectionSpeed = 1;
    public float dragDuringPreparation = 200, normalDrag = 2;
    public float yTresholdJump = 0.2f;                                      // how far the stick must be held down to pull the sling, as a share of its full tilt
    public string fxOnJump = "";

    // Gliding: in warm air, a hero's light swells and carries him up.
    public float glideInSpeed = 1;                                          // how fast a light swells: share of the full size per physics step
    public float glideOutSpeed = 1;                                         // how fast a light shrinks: share of the full size per second
    public float maxScale = 5, maxGravity = -35;
    public string soulTag = "Soul";

    public string UnderworldSoulBundle = "";
    public string SoulProjectileRaskoKingBundle = "", SoulProjectileBorrakBundle = "", SoulProjectilePellwinBundle = "", SoulProjectileYestinBundle = "";

    const int Yestin = 1;

    public static UnderworldSoulParam singleton => GlobalParam.UnderWorldSoulParam;

    public static SceneObject SoulPrefab => Fetch(ref field, singleton.UnderworldSoulBundle);
    public static SceneObject SoulProjectileRaskoKing => Fetch(ref field, singleton.SoulProjectileRaskoKingBundle);
    public static SceneObject SoulProjectileYestin => Fetch(ref field, singleton.SoulProjectileYestinBundle);
    public static SceneObject SoulProjectileBorrak => Fetch(ref field, singleton.SoulProjectileBorrakBundle);
    public static SceneObject SoulProjectilePellwin => Fetch(ref field, singleton.SoulProjectilePellwinBundle);

    static SceneObject Fetch(ref SceneObject kept, string bundle) => kept != null ? kept : kept = GetPrefab(AssetBundleType.Specific, bundle);

    public static SceneObject GetProjectile(int playerID) => playerID switch
    {
        0 => SoulProjectileRaskoKing,
        1 => SoulProjectileYestin,
        2 => SoulProjectileBorrak,
        3 => SoulProjectilePellwin,
        _ => null,
    };

    public static float GetShootCD(int playerID) =>
        playerID switch { 0 => singleton.shootCD, 1 => singleton.shootCD_YS, 2 => singleton.shootCD_BR, 3 => singleton.shootCD_PW, _ => 0 };

    /// Whether this hero's light keeps shooting while the button is held.
    public static bool GetShootHold(int playerID) => playerID != Yestin;

    public static void PreloadPrefabs()
    {
        var p = singleton;
        foreach (string bundle in new[] { p.UnderworldSoulBundle, p.SoulProjectileRaskoKingBundle, p.SoulProjectileBorrakBundle, p.SoulProjectilePellwinBundle, p.SoulProjectileYestinBundle })
            PreloadPrefab(AssetBundleType.Specific, bundle);
    }

    /// The templates are small, and stay loaded.
    public static void ReleasePrefabs() { }
}
