namespace Brondelix.Content;

/// The colours of words on the screens.
public static class Palette
{
    public static readonly Color
        Ink = Color.Hex("#3b2350"),             // on paper
        Crimson = Color.Hex("#c23a56"),         // headings on paper
        Ember = Color.Hex("#7a2f1c"),           // on things that are lit
        Faded = Color.Hex("#6d5a80"),           // on things that are locked
        Brown = Color.Hex("#8a4f3a"),           // on paper further back
        Gain = Color.Hex("#e27f2c"),            // amounts that are added to a sum, on paper
        Cream = Color.Hex("#fff3d6"),           // on wood and over the game, with an outline of plum
        Plum = Color.Hex("#2a1b42"),
        LockedTint = Color.Hex("#a898c0"),      // tints locked things
        Night = Color.Hex("#1d1238"),           // the curtain between two scenes
        Dusk = Color.Hex("#24143f");            // veils everything behind a menu
}
