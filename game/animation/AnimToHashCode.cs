/// The animator parameters that controllers write, as numbers.
public static class AnimToHashCode
{
    public static int isJumping, speedX, speedY, isGrounded, alwaysGrounded, slide, jumped, wallFront, desiredSpeedX, nearCliff, nearCliffBack,
        horizontal, vertical, transitionTransformIn, transitionTransformOut, idleType, wallBack, dead, backwardWalk, isElasticJump,
        isElasticJumpReady, fly, uturnRun, gliding;

    /// Call it once, before the first frame of the game.
    public static void Init()
    {
        isJumping = Animator.Hash("IsJumping");
        speedX = Animator.Hash("SpeedX");
        speedY = Animator.Hash("SpeedY");
        isGrounded = Animator.Hash("IsGrounded");
        alwaysGrounded = Animator.Hash("AlwaysGrounded");
        slide = Animator.Hash("Slide");
        jumped = Animator.Hash("Jumped");
        wallFront = Animator.Hash("WallFront");
        desiredSpeedX = Animator.Hash("DesiredSpeedX");
        nearCliff = Animator.Hash("NearCliff");
        nearCliffBack = Animator.Hash("NearCliffBack");
        horizontal = Animator.Hash("Horizontal");
        vertical = Animator.Hash("Vertical");
        transitionTransformIn = Animator.Hash("TransitionTransformIn");
        transitionTransformOut = Animator.Hash("TransitionTransformOut");
        idleType = Animator.Hash("IdleType");
        wallBack = Animator.Hash("WallBack");
        dead = Animator.Hash("Dead");
        backwardWalk = Animator.Hash("BackwardWalk");
        isElasticJump = Animator.Hash("IsElasticJump");
        isElasticJumpReady = Animator.Hash("IsElasticJumpReady");
        fly = Animator.Hash("Fly");
        uturnRun = Animator.Hash("UturnRun");
        gliding = Animator.Hash("Gliding");
    }
}
