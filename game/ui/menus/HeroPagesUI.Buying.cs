// Players are always asked before they buy something.
public abstract partial class HeroPagesUI
{
    const int ShadeOpacity = 200;           // opacity (0 to 255) of the shade behind the question

    public SceneObject confirmationWindowPrefab;
    [I2Term] public string confirmWindowSkinTitleTerm = "", confirmWindowSkinDescTerm = "";
    public SceneObject buyButton;
    public Animator buyButtonAnimator;      // has the states "Normal" and "Disabled"
    public Color affordableColor, tooDearColor;

    /// Pays, hands over what was bought, and stores both in one save.
    protected abstract void ConfirmUnlockSkin();

    protected void AskWhetherToBuy(string name, int price)
    {
        Audio.Fire(enoughtMoneySound, Object);
        Input.ConsumePresses();
        var window = InGameConfirmWindow.InstantiateConfirmWindow(confirmationWindowPrefab, menuRef.Transform);
        if (window == null) return;
        menuDisable = window.IgnoresHastyPresses = true;
        window.ConfirmAction += () =>
        {
            menuDisable = false;
            ConfirmUnlockSkin();
            SelectQuietly(CurrentButton);
        };
        window.CancelAction += () =>
        {
            menuDisable = false;
            SelectQuietly(CurrentButton);
        };
        window.Init(confirmWindowSkinTitleTerm, confirmWindowSkinDescTerm, null, null, ShadeOpacity, true);
        window.SetDescriptionLockParameterValue("NAME", Languages.Translate(name));
        window.SetDescriptionLockParameterValue("COINS_COUNT", price.ToString());
    }

    protected void ShowPrice(Text text, int price) => (text.text, text.color) = (price.ToString(), price <= Purse ? affordableColor : tooDearColor);

    /// Shows the buy button for things that players don't own yet, greyed out if they are too dear.
    protected void OfferToBuy(bool isOwned, bool isAffordable)
    {
        (buyButton.Active, PlayerHelphSelect.Active) = (!isOwned, false);
        if (!isOwned) buyButtonAnimator.Play(isAffordable ? "Normal" : "Disabled");
    }
}
