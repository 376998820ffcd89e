/// Gives players something to read while they wait.
public class LoadingHints : Behaviour
{
    [I2Term] public string[] allTerms = [];
    public LocalizedText toLocalize;

    public override void OnEnabled()
    {
        if (toLocalize != null && allTerms.Length > 0) toLocalize.Term = allTerms[Dice.Shared.Int(0, allTerms.Length)];
    }
}
