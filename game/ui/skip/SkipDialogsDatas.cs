using static SkipDialogsButton;

/// Lines of the heroes for players who may skip a level or make it easier.
public class SkipDialogsDatas : Asset
{
    public class CharacterDialog
    {
        public string characterName = "";
        public BehaviourDialog[] behaviourDialogSet = [];
    }

    public class BehaviourDialog
    {
        public DialogBehaviour behaviour;
        public SkipDialogSet classicDialogSet = new(), bossDialogSet = new();
    }

    /// Terms, of which the hero says one at random.
    public class SkipDialogSet
    {
        [I2Term] public string[] allLanguageSet = [], chineseSet = [];
    }

    public CharacterDialog[] characterDialogs = [];
    [I2Term] public string skipConfirmationTitle = "", skipConfirmationDescription = "";
    [I2Term] public string continueConfirmationTitle = "", continueConfirmationDescription = "";
    public float bossLifeMalusRatio = 0.3f;     // extra share of damage that a boss takes once players have asked for help
    [I2Term] public string easierConfirmationTitle = "", easierConfirmationDescription = "";

    /// Returns the term of a line that this hero says for the `behaviour`, or an empty text if he has none.
    public string GetSkipDialogForCharacter(int characterIndex, DialogBehaviour behaviour, bool isBossLevel, bool chinese)
    {
        if (Array.FindLast(characterDialogs[characterIndex].behaviourDialogSet, each => each.behaviour == behaviour) is not { } said) return "";
        var set = isBossLevel ? said.bossDialogSet : said.classicDialogSet;
        return (chinese ? set.chineseSet : set.allLanguageSet) is [_, ..] terms ? terms[Dice.Shared.Int(0, terms.Length)] : "";
    }
}
