/// Pips for the purse.
public class AddCoinsDebugButton : Behaviour
{
    public void AddCoins(int coins) => SaveManager.GetSavedData().savedGameValues.AddCollectedCoins(coins);
}
