/// Gives players something to read while they wait.
public class LoadingHints : Behaviour
{
    public string[] allTerms = [];
    public Text toLocalize;

    public override void OnEnabled()
    {
        if (toLocalize != null && allTerms.Length > 0) toLocalize.text = allTerms[Dice.Shared.Whole(0, allTerms.Length)];      // later: in the player's language
    }
}
