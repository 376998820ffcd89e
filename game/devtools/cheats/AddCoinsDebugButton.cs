/// Cheat: puts pips into the purse.
public class AddCoinsDebugButton : Behaviour
{
    public void AddCoins(int coins) => SaveManager.GetSavedData().savedGameValues.AddCollectedCoins(coins);
}
