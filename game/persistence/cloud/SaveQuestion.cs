/// A question about two saves: the terms of its text and of its two answers.
public sealed record SaveQuestion(string Term, string FirstAnswer, string SecondAnswer)
{
    public static readonly SaveQuestion
        OfCloud = new("Save/Conflict", "Save/Local", "Save/Cloud"),
        OfTwoGames = new("Save/TwoGames", "Save/ThisGame", "Save/OtherGame"),
        OfEarlierSave = new("Save/Conflict", "Save/JustPlayed", "Save/FromBefore"),
        OfFoundSave = new("Save/Found", "Save/GoOn", "Save/Anew");
}
