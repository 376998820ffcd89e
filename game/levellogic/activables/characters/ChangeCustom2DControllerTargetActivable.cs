/// Changes settings of characters, both when activated and when deactivated.
public class ChangeCustom2DControllerTargetActivable : ReferenceActivable
{
    public bool changeInvisible, newInvisible;
    public bool changeCanDie, newCanDie;
    public bool changeGenerateFightZones, newGenerateFightZones;
    public bool changeEnableInputs, newEnableInput;
    public bool changeWillNeverMove, newWillNeverMove;
    public bool changeEnablePhysicColliders, newPhysicColliders;
    public bool changeUseCharacterCollider, newUseCharacterCollider;
    public bool changeEnableGroundCheck, newGroundCheck;
    public bool changeEnableDamageReceiver, newDamageReceiver;
    public bool changeGravity;
    public float newGravity;
    public bool changeAnimationForceX;
    public float newAnimationForceX;
    public bool changeAnimationForceY;
    public float newAnimationForceY;
    public bool changeWalkSpeed;
    public float newWalkSpeed;
    public bool changeRunSpeed;
    public float newRunSpeed;

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>((_, character) => ApplyChanges(character));
        base.OnEnabled();
    }

    void ApplyChanges(Custom2DController character)
    {
        ChangeTargeting(character);
        if (changeEnableInputs) character.EnableInputs = newEnableInput;
        if (changeWillNeverMove) character.WillNeverMove = newWillNeverMove;
        ChangeColliders(character);
        ChangeMovement(character);
        if (changeUseCharacterCollider) ChangeCharacterCollider(character);
    }

    void ChangeTargeting(Custom2DController character)
    {
        if (changeInvisible)
        {
            character.Invisible = newInvisible;
            RefreshTargets(character);
        }
        if (changeCanDie) character.canDie = newCanDie;
        if (changeGenerateFightZones)
        {
            character.GenerateFightZones = newGenerateFightZones;
            RefreshTargets(character);
        }
    }

    static void RefreshTargets(Custom2DController character)
    {
        if (character.GetIsPlayerOrControlled()) EventManager.SendMessage(character, CustomMessage.RefreshPlayerList);
    }

    void ChangeColliders(Custom2DController character)
    {
        if (changeEnablePhysicColliders) character.EnableAllPhysCol(newPhysicColliders);
        if (changeEnableGroundCheck)
        {
            if (newGroundCheck) character.EnableGroundCheck();
            else character.DisableGroundCheck();
        }
        if (changeEnableDamageReceiver)
        {
            if (newDamageReceiver) character.ActivateDamageReceiver();
            else character.DesactivateDamageReceiver(true);
        }
    }

    void ChangeMovement(Custom2DController character)
    {
        if (changeGravity)
        {
            character.GravityChange();
            character.CustomGravity = newGravity;
        }
        if (changeAnimationForceX) character.animationForceXValue = newAnimationForceX;
        if (changeAnimationForceY) character.animationForceYValue = newAnimationForceY;
        if (changeWalkSpeed) character.walkSpeed = newWalkSpeed;
        if (changeRunSpeed) character.runSpeed = newRunSpeed;
    }

    void ChangeCharacterCollider(Custom2DController character)
    {
        if (character is AI2DController enemy)
        {
            if (newUseCharacterCollider) enemy.ApplyCharacterCollision();
            else enemy.RevertCharacterCollision();
        }
        else if (character is PlayerControllerCustom hero) hero.EnableCharacterCollider(newUseCharacterCollider);
    }
}
