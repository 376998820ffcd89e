namespace Brondelix.Content;

/// A bundle file in the making.
internal sealed class Draft(string path)
{
    const int HeaderBytes = 1 << 14;            // bytes set aside for the header. If they weren't enough, the memory would have to grow, and large images and sounds would be copied

    public string Path { get; } = path;
    public List<Unit> Units { get; } = new();

    public ReadOnlyMemory<byte> ToBytes(Func<EngineObject, Unit> unitOf)
    {
        var (texts, types) = (new NumberedSet<string>(), new NumberedSet<Type>());
        var header = new BundleHeader { Path = Path, SceneName = Units.Find(unit => unit.Kind == EntryKind.Scene)?.Name ?? "" };
        var body = new MemoryStream();
        foreach (var unit in Units)
        {
            var links = new NumberedSet<EntryLink>();
            var writer = new DataWriter(texts, types, target =>
            {
                if (unit.IndexOf(target) is >= 0 and var own) return own * 2 + 1;
                var other = unitOf(target);
                return links.NumberOf(new(other.TargetFile.Path, other.IndexInFile, other.Name, other.IndexOf(target))) * 2 + 2;
            });
            types.NumberOf(unit.Type);
            Write(unit, writer);
            header.Entries.Add(new()
            {
                Name = unit.Name,
                Type = unit.Type,
                Kind = unit.Kind,
                IsFindableByName = unit.IsFindableByName,
                Links = links.All.ToArray(),
                Position = body.Length,
                Length = writer.Written.Length,
                Sum = Checksum.Of(writer.Written),
            });
            body.Write(writer.Written);
        }
        header.Texts = texts.All.ToArray();
        header.Types = types.All.ToArray();
        var file = new MemoryStream((int)body.Length + HeaderBytes);
        BundleHeader.Write(file, header, body.GetBuffer().AsSpan(0, (int)body.Length));
        return file.GetBuffer().AsMemory(0, (int)file.Length);
    }

    static void Write(Unit unit, DataWriter to)
    {
        if (unit.Kind == EntryKind.Asset) to.Text(unit.Objects[0].Name);
        else WriteHierarchy(unit.Objects.OfType<SceneObject>().ToList(), to);
        foreach (var each in unit.Objects)
            if (each is not SceneObject) TypeTable.Of(each.GetType()).WriteMembers(each, to);
    }

    static void WriteHierarchy(List<SceneObject> objects, DataWriter to)
    {
        var numbers = new Dictionary<SceneObject, int>();
        to.Number(objects.Count);
        foreach (var each in objects)
        {
            var parent = each.Transform.Parent;
            to.Number(parent == null ? 0 : numbers[parent.Object] + 1);
            numbers.Add(each, numbers.Count);
            to.Text(each.Name);
            to.Text(each.Tag);
            to.Number(each.Layer);
            to.Unmanaged(each.Active);
            to.Number(each.components.Count - 1);
            foreach (var component in each.components.Skip(1)) to.Type(component.GetType());
        }
    }
}
