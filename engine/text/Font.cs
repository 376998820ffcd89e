namespace Brondelix.Engine;

/// A family of faces that together write every language of the game. Texts that name no font use the standard one.
public class Font : Asset
{
    public const string ResourceName = "Standard";

    public FontFace[] faces = [];
    public float ascent = 1.07f, descent = 0.29f;      // room above and below the baseline, as multiples of the font size

    static readonly Font empty = new() { Name = "None" };
    static Font? standard;
    static string language = "";

    /// The font of texts that name none.
    public static Font Standard
    {
        get
        {
            if (standard == null) standard = Resources.Load<Font>(ResourceName) is { } loaded ? loaded : empty;
            return standard;
        }
        set
        {
            standard = value;
            Revision++;
        }
    }

    /// The language that texts are in, by its name. Japanese and Chinese write some letters differently.
    public static string Language
    {
        get => language;
        set
        {
            if (language == value) return;
            language = value;
            Revision++;
        }
    }

    /// Rises when texts that are already laid out may look different now.
    internal static int Revision { get; private set; } = 1;

    /// Height of a line of text, as a multiple of the font size.
    public float LineHeight => ascent + descent;

    const int TableLength = 0x10000;
    const byte NoFace = 255;
    const char Stand = '□';         // shown for a letter that no face has

    byte[]? faceOf;
    ushort[]? widthOf;
    int tableRevision;

    /// The face that draws a letter, and the letter's width as a multiple of the font size.
    internal (byte face, float width) Find(ref int letter)
    {
        if (faceOf is null || tableRevision != Revision) MakeLetterTable();
        if (letter >= TableLength || faceOf![letter] == NoFace) letter = Stand;
        if (faceOf![letter] == NoFace) return (NoFace, 0.6f);
        return (faceOf![letter], widthOf![letter] / 1000f);
    }

    /// Whether the font has every letter of a text. Players see a box in place of a letter that it lacks.
    public bool CanWrite(string text)
    {
        foreach (char letter in text)
        {
            int shown = letter;
            Find(ref shown);
            if (shown != letter) return false;
        }
        return true;
    }

    // The current language's face goes first, then those for all languages, then the remaining ones in their order.
    void MakeLetterTable()
    {
        faceOf ??= new byte[TableLength];
        widthOf ??= new ushort[TableLength];
        Array.Fill(faceOf, NoFace);
        for (int rank = 0; rank < 3; rank++)
            for (int i = 0; i < faces.Length; i++)
                if (Rank(faces[i]) == rank) Add(faces[i], (byte)i);
        tableRevision = Revision;
    }

    static int Rank(FontFace face) => face.language == "" ? 1 : face.language == language ? 0 : 2;

    void Add(FontFace face, byte index)
    {
        for (int i = 0; i < face.letters.Length; i++)
        {
            int letter = face.letters[i];
            if (letter >= TableLength || faceOf![letter] != NoFace) continue;
            faceOf[letter] = index;
            widthOf![letter] = face.widths[i];
        }
    }
}

/// One font file: what it can write and how wide each letter is.
public class FontFace
{
    public string name = "";
    public byte[] fileBytes = [];           // TrueType or OpenType
    public string language = "";            // the language that prefers this face; empty for all
    public int[] letters = [];              // code points
    public ushort[] widths = [];            // of each letter, in thousandths of the font size
}
