/// All hints of the game, by name.
public class HintList : Asset
{
    public HintDataDirectory[] allHintData = [];
    public string firstDeathTutorial = "", firstPowerUpTutorial = "", firstCoinTutorial = "", firstKeyTutorial = "";

    Dictionary<string, Hint> hintDictionary;

    public Dictionary<string, Hint> HintDictionary
    {
        get => hintDictionary ??= NameIndex.ByName(allHintData?.SelectMany(static each => each?.hintGroup ?? []), static hint => ref hint.Name);
        set => hintDictionary = value;
    }

    public Hint GetHint(string name) => HintDictionary.GetValueOrDefault(name ?? "");
}

public class HintDataDirectory
{
    public string Name = "";
    public Hint[] hintGroup = [];
}
