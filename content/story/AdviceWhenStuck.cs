using static SkipDialogsButton;
using static SkipDialogsDatas;

namespace Brondelix.Content;

/// What each hero advises players who are stuck. The lines are in `SkipLevelWords`.
public sealed class AdviceWhenStuck : ContentPart
{
    public override void Add(Pack pack) => pack.AddResource(GlobalParam.SKIPDIALOG_LIST_NAME, new SkipDialogsDatas
    {
        characterDialogs =
        [
            Of("Rasko", Says(DialogBehaviour.Continue, ["RaskoAgain", "RaskoWarm"], ["RaskoBoss"])),
            Of("Yestin", Says(DialogBehaviour.Random, ["YestinPetal", "YestinWind"]), Says(DialogBehaviour.Help, ["YestinHelp"])),
            Of("Borrak", Says(DialogBehaviour.Skip, ["BorrakShortCut", "BorrakSoup"]), Says(DialogBehaviour.Continue, ["BorrakStays"])),
            Of("Pellwin", Says(DialogBehaviour.Skip, ["PellwinSkips"]), Says(DialogBehaviour.Continue, ["PellwinStays"])),
        ],
        skipConfirmationTitle = "Skip/SkipTitle",
        skipConfirmationDescription = "Skip/SkipText",
        continueConfirmationTitle = "Skip/ContinueTitle",
        continueConfirmationDescription = "Skip/ContinueText",
        easierConfirmationTitle = "Skip/HelpTitle",
        easierConfirmationDescription = "Skip/HelpText",
    });

    static CharacterDialog Of(string hero, params BehaviourDialog[] advice) => new() { characterName = hero, behaviourDialogSet = advice };

    static BehaviourDialog Says(DialogBehaviour behaviour, string[] lines, string[] atBoss = null) =>
        new() { behaviour = behaviour, classicDialogSet = AnyOf(lines), bossDialogSet = AnyOf(atBoss ?? lines) };

    static SkipDialogSet AnyOf(string[] lines) => new() { allLanguageSet = Terms(lines), chineseSet = Terms(lines) };

    static string[] Terms(string[] lines) => [.. lines.Select(line => "Skip/" + line)];
}
