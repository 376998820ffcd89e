/// Messages that components send each other, and what each message carries.
public enum CustomMessage
{
    SceneLoaded = 0,
    SceneUnloaded = 1,                          // never sent
    PlayerSpawned = 2,                          // the hero controller, or none
    PlayerUnspawned = 3,                        // the hero controller, or the controller of an enemy that its hero has left
    EnemySpawned = 4,                           // the enemy's scene object
    EnemyUnspawned = 5,                         // the enemy's scene object
    PlayerTransform = 6,                        // the controller now in play, or none
    AllScenesLoaded = 7,
    CinematicStart = 8,
    CinematicEnd = 9,
    StartOfControlNPC = 10,                     // the enemy's scene object
    EndOfControlNPC = 11,                       // the enemy controller
    PlayerReceiveHit = 12,                      // the hit character's controller
    PlayerAttack = 13,                          // the attacker's position (3D vector)
    ControllerDisconnected = 14,                // the controller slot number (integer)
    ControllerConnected = 15,                   // the controller slot number (integer)
    PlayerGrabbedNeededInputLiberation = 16,    // the hero controller
    InputFromEveryOneNeeded = 17,               // the requesting object
    StopInputFromEveryOne = 18,
    PlayerLeaveSlide = 19,                      // the character controller
    PlayerHitEnemy = 20,                        // the hit information (FightComponent.HitInfo)
    PlayerHit = 21,                             // the hit information
    StartLoadingNewSceneFromMenu = 22,          // the chosen Destination
    CameraInit = 23,
    EndOfLoading = 24,
    RefreshPlayerList = 25,                     // carries the controller that has changed, or nothing
    PlayerDead = 26,                            // the hero controller
    StartLoadingAll = 27,
    RemoveFromAllRegisterController = 28,       // the character controller
    BeforeSceneLoading = 29,
    EnemyDefendFromPlayer = 30,                 // the hit information
    UnPauseUI = 31,
    MoveCameraToGoodPlaceDone = 32,
    DisplayEndLevelMenu = 33,
    HeroFoundLife = 34,                         // carries the controller of the hero, or of the ridden enemy, that gained life
    HeroFoundPower = 35,                        // carries the controller of the hero who found the power
    HeroFoundOil = 36,                          // carries the controller of the hero who found the oil
    HeroLeftEnemy = 37,                         // the controller of the hero, who has just left an enemy
}
