using System.Collections;
using System.Formats.Nrbf;
using static RecordShape;

/// Turns untrusted bytes into a record. The bytes can't choose a type: each field has a fixed one, and anything else is rejected.
sealed class RecordReader
{
    const int MaxValuesBeyondBytes = 4096;      // a record may have this many more values than bytes, because unused places in a list count as values but take hardly any bytes

    int valuesLeft;                             // without this limit, a small file whose records refer to each other could fill the memory

    /// Throws when the bytes aren't one of our records.
    public static object Read(byte[] bytes)
    {
        var root = NrbfDecoder.Decode(new MemoryStream(bytes));
        var shape = Array.Find(Roots, each => each.Name == root.TypeName.FullName) ?? throw new InvalidDataException("The slot holds no record of this game");
        return new RecordReader { valuesLeft = bytes.Length + MaxValuesBeyondBytes }.ValueOf(root, shape);
    }

    object ValueOf(object read, RecordShape shape)
    {
        if (--valuesLeft < 0) throw new InvalidDataException("The record claims to hold more than it does");
        return shape.Kind switch
        {
            ShapeKind.Primitive => read?.GetType() == shape.Type && (read is not float number || float.IsFinite(number)) ? read : throw NotA(shape),
            ShapeKind.Text => read is null or string ? read : throw NotA(shape),
            ShapeKind.Enumeration => Enum.ToObject(shape.Type, ClassOf(read, shape).GetInt32(EnumMember)),
            ShapeKind.List => ListOf(ClassOf(read, shape), shape),
            _ => RecordOf(ClassOf(read, shape), shape),
        };
    }

    static ClassRecord ClassOf(object read, RecordShape shape) => read is ClassRecord record
        && (shape.Kind == ShapeKind.List ? record.TypeName.FullName.StartsWith($"{ListPrefix}{shape.Element.Name},", StringComparison.Ordinal) : record.TypeName.FullName == shape.Name)
        ? record : throw NotA(shape);

    // Fields missing from an older game's save keep their defaults, and extra fields from a newer game are ignored.
    // But if one of our fields is missing and there is an unknown one instead, the save is damaged.
    object RecordOf(ClassRecord read, RecordShape shape)
    {
        object record = Activator.CreateInstance(shape.Type);
        int found = 0;
        foreach (var (field, member) in shape.Members)
        {
            if (!read.HasMember(field.Name)) continue;
            found++;
            object value = read.GetRawValue(field.Name);
            if (value is not null || member.Kind is not (ShapeKind.List or ShapeKind.Record)) field.SetValue(record, ValueOf(value, member));
        }
        return found == read.MemberNames.Count() || found == shape.Members.Length ? record : throw new InvalidDataException($"A {shape.Name} has a member that it shouldn't");
    }

    IList ListOf(ClassRecord read, RecordShape shape)
    {
        Array items = read.GetRawValue(ListItemsMember) switch
        {
            SZArrayRecord<int> numbers when numbers.Length <= valuesLeft => numbers.GetArray(),
            SZArrayRecord<SerializationRecord> records when records.Length <= valuesLeft => records.GetArray(),
            _ => throw NotA(shape),
        };
        int size = read.GetInt32(ListSizeMember);
        if (size < 0 || size > items.Length) throw NotA(shape);
        var list = (IList)Activator.CreateInstance(shape.Type, size);
        for (int i = 0; i < size; i++) list.Add(ValueOf(items.GetValue(i), shape.Element));
        return list;
    }

    static InvalidDataException NotA(RecordShape shape) => new($"There is something else where a {shape.Name} should be");
}
