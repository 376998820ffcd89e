// Hints show the sign of the button that players must touch. Some buttons change their sign, or give way to another.
public partial class MobileSpecialInputHandler
{
    /// The sign that an action's button has now; null if it is the usual one.
    public Sprite SpecialSignOf(int action) => action switch
    {
        ActionId.Controlled_Action when cloudButton.Active => SignOn(cloudButton),
        ActionId.Controlled_Action when controlledActionButton.Active => SignOn(controlledActionButton),
        ActionId.Heavy_Attack when howlButton.Active => SignOn(howlButton),
        ActionId.Heavy_Attack when hvHeavy.Active => SignOn(hvHeavy),
        _ => null,
    };

    static Sprite SignOn(SceneObject button) => button.Transform.Find("Icon").Get<Image>().sprite;
}
