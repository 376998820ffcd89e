/// Messages from clips, levels and other characters to the states of a hero. Each state listens to those that concern it.
public enum PlayerStateMachineMessage
{
    dashResetTimer = 0, grabON = 1, grabOFF = 2, endOfGrabAnim = 3, endOfGrab = 4, InteruptGrabIdle = 5, ExitGrabCorner = 6,
    FlipGrabbedCharacter = 7, Interrupt = 8, PowerUpFxStarted = 9, SetPreviousVel = 10, GetPreviousVel = 11, GhostHit = 12, SlideBoost = 13,
    SlideEnterNew = 14, SlideExit = 15, SpawnSpecialAttack = 16, PlayerReleasedFromGrab = 17, StopIdleWaitingAnim = 18, SpawnedArrowIcon = 19,
    ReceivedHit = 20, Teleported = 21, UpdateStunDuration = 22, Deflate = 23, StartCinematic = 24, dodgeResetTimer = 25,
    HelpedWhileGrabbed = 26,                                        // the hero needs fewer shakes to get free, because a friend has hit the enemy or because time has passed
}
