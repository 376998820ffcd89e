/// A character's buttons and sticks, read from its player's devices, or written by whoever steers it.
public partial class InputHandler : Behaviour
{
    public const float SWITCH_SHAKE_EVERY = 0.25f;       // seconds

    public static bool noInput;                          // no character hears any button

    public Custom2DController controller;
    public InputData data;
    public DisabledInputs disabledInput;
    public bool switchShake;                             // asks to change the hero, without a press
    public float nextSwitchShake;

    public bool GetInputValue(InputType type, DisabledType level) => throw new NotImplementedException();
    public bool GetInputValue(int action, DisabledType level, bool hold) => throw new NotImplementedException();
    public bool GetInputValue(InputAction action, DisabledType level, bool hold) => throw new NotImplementedException();
    public float GetAxisInputValue(InputType type, DisabledType level) => throw new NotImplementedException();
    public void SetInputValue(InputType type, float value) => throw new NotImplementedException();
    public void SetInputValue(InputType type, bool value) => throw new NotImplementedException();
    public bool GetDisabledInputValue(InputType type, DisabledType level) => throw new NotImplementedException();
    public void SetDisabledInputValue(InputType type, DisabledType level) => throw new NotImplementedException();
    public void ResetAllDisabledInput() => throw new NotImplementedException();
    public void ResetAllInput() => throw new NotImplementedException();
    public void UpdateInputs() => throw new NotImplementedException();
    public bool GetInputChargedAttackHold() => throw new NotImplementedException();
    public bool GetInputPowerUp() => throw new NotImplementedException();
    public bool GetAtLeastOneInputPowerUp() => throw new NotImplementedException();
    public bool GetInputPowerUpHold() => throw new NotImplementedException();
    public bool IsInputConditionRespected(int action, AxisInputParameters axis, InputBehaviorType behaviour) => throw new NotImplementedException();
    public bool IsInputConditionRespected(InputAction action, AxisInputParameters axis, InputBehaviorType behaviour) => throw new NotImplementedException();
    public bool IsInputConditionRespected(InputType type, AxisInputParameters axis, InputBehaviorType behaviour) => throw new NotImplementedException();
    public static InputType ActionToInputType(InputAction action, bool hold) => throw new NotImplementedException();
    public static InputAction InputTypeToAction(InputType type) => throw new NotImplementedException();
    public static bool IsAxisInput(InputType type) => throw new NotImplementedException();
    public static bool IsAxisInput(int action) => throw new NotImplementedException();
    public float DirectionSign() => throw new NotImplementedException();
    public void Resetshake() => throw new NotImplementedException();
    public void CallControllerApplet() { }
}
