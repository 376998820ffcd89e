namespace Brondelix.Engine;

internal enum EntryKind : byte { Template, Asset, Scene }

/// A reference from one entry to another, in the same bundle or a different one.
internal readonly record struct EntryLink(string Bundle, int EntryIndex, string Name, int Index);

/// A template, an asset or a scene in a bundle.
internal sealed class BundleEntry
{
    public required string Name { get; init; }
    public required Type Type { get; init; }
    public required EntryKind Kind { get; init; }

    /// False for scenes, and for entries that are only there because something else refers to them.
    public required bool IsFindableByName { get; init; }

    public EntryLink[] Links = [];
    public long Position;
    public int Length;
    public ulong Sum;

    /// The loaded content: first the template or asset itself, then all objects and components in it.
    public EngineObject[]? Content;

    /// The load that is reading this entry now.
    public ContentLoad? Load;

    public bool IsLoaded => Content is not null && Content[0] != null;
}

/// The beginning of a bundle file. It lists the content, and the types whose members the file stores.
internal sealed class BundleHeader
{
    const uint MagicNumber = 0x31585242; // "BRX1"
    const int Start = 4 + 4 + 8 + 8;

    public string Path = "", SceneName = "";
    public string[] Texts = [];
    public Type[] Types = [];
    public List<BundleEntry> Entries = new();
    public ulong Sum;

    public static void Write(Stream file, BundleHeader header, ReadOnlySpan<byte> body)
    {
        var content = new MemoryStream();
        var writer = new BinaryWriter(content);
        writer.Write(header.Path);
        writer.Write(header.SceneName);
        writer.Write(header.Texts.Length);
        foreach (var text in header.Texts) writer.Write(text);
        writer.Write(header.Types.Length);
        foreach (var type in header.Types)
        {
            writer.Write(type.ToString());
            writer.Write(TypeTable.Of(type).Hash);
        }
        writer.Write(header.Entries.Count);
        foreach (var entry in header.Entries)
        {
            writer.Write(entry.Name);
            writer.Write(Array.IndexOf(header.Types, entry.Type));
            writer.Write((byte)entry.Kind);
            writer.Write(entry.IsFindableByName);
            writer.Write(entry.Position);
            writer.Write(entry.Length);
            writer.Write(entry.Sum);
            writer.Write(entry.Links.Length);
            foreach (var link in entry.Links)
            {
                writer.Write(link.Bundle);
                writer.Write(link.EntryIndex);
                writer.Write(link.Name);
                writer.Write(link.Index);
            }
        }
        var bytes = content.GetBuffer().AsSpan(0, (int)content.Length);
        var start = new BinaryWriter(file);
        start.Write(MagicNumber);
        start.Write(bytes.Length);
        start.Write(Start + bytes.Length + (long)body.Length);
        start.Write(Checksum.Of(bytes));
        start.Write(bytes);
        start.Write(body);
    }

    /// Whether the file still begins with this header. Also true for a damaged file that is too short for any header:
    /// the damage is reported when the content of the file is read.
    public bool IsStillIn(Stream file)
    {
        if (file.Length < Start) return true;
        file.Position = Start - sizeof(ulong);
        return new BinaryReader(file).ReadUInt64() == Sum;
    }

    /// Throws if the file is damaged, or if the members of its types have changed since it was built.
    public static BundleHeader Read(Stream file, string path)
    {
        var start = new BinaryReader(file);
        if (file.Length < Start || start.ReadUInt32() != MagicNumber) throw Damaged(path, "is no bundle of this game");
        int length = start.ReadInt32();
        if (start.ReadInt64() != file.Length) throw Damaged(path, "was cut short");
        ulong sum = start.ReadUInt64();
        var bytes = start.ReadBytes(length);
        if (Checksum.Of(bytes) != sum) throw Damaged(path, "is damaged");

        var reader = new BinaryReader(new MemoryStream(bytes));
        var header = new BundleHeader { Sum = sum, Path = reader.ReadString(), SceneName = reader.ReadString() };
        header.Texts = new string[reader.ReadInt32()];
        for (int i = 0; i < header.Texts.Length; i++) header.Texts[i] = reader.ReadString();
        header.Types = new Type[reader.ReadInt32()];
        for (int i = 0; i < header.Types.Length; i++)
        {
            var name = reader.ReadString();
            ulong hash = reader.ReadUInt64();
            if (TypeNames.Find(name) is not { } type || ValueKind.Of(type) is null) throw Damaged(path, $"was built for a type {name}, which the game no longer has");
            if (TypeTable.Of(type).Hash != hash) throw Damaged(path, $"was built before {name} changed");
            header.Types[i] = type;
        }
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            var entry = new BundleEntry
            {
                Name = reader.ReadString(),
                Type = header.Types[reader.ReadInt32()],
                Kind = (EntryKind)reader.ReadByte(),
                IsFindableByName = reader.ReadBoolean(),
                Position = reader.ReadInt64() + Start + length,
                Length = reader.ReadInt32(),
                Sum = reader.ReadUInt64(),
            };
            entry.Links = new EntryLink[reader.ReadInt32()];
            for (int i = 0; i < entry.Links.Length; i++) entry.Links[i] = new(reader.ReadString(), reader.ReadInt32(), reader.ReadString(), reader.ReadInt32());
            header.Entries.Add(entry);
        }
        return header;
    }

    public static BundleException Damaged(string path, string trouble)
    {
        Bundle.DeleteBuildStamp();
        return Complaint(path, trouble);
    }

    /// Returns the error for a missing file. Unlike `Damaged`, it doesn't make the next build compare every byte, because the builder notices a missing file anyway.
    public static BundleException Missing(string path) => Complaint(path, "is missing");

    static BundleException Complaint(string path, string trouble) =>
        new($"The content file \"{path}\" {trouble}. {Folders.RepairAdvice}");
}
