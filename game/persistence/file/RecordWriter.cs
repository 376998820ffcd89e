/*
 * Flattens a tree of records into bytes that `RecordReader` can decode. `Write` takes a root
 * record, and `WriteAll` puts it in a queue and works until the queue is empty. Nested records and
 * lists leave only a reference with a new id where they occur and join the queue, while numbers,
 * texts and enumerations are written on the spot. Ids, known texts and described shapes belong to
 * one stream, so `Clear` has to run before a writer is used again.
 */
using System.Collections;
using static RecordShape;

/// Turns a record into its stream of bytes.
sealed class RecordWriter
{
    /// <summary>
    /// The numbers are part of the format: a decoder recognises each entry by them.
    /// </summary>
    enum Entry : byte
    {
        Header = 0, ClassWithId = 1, SystemClass = 4, Class = 5, Text = 6, Array = 7, Reference = 9, Null = 10, End = 11, Assembly = 12, PrimitiveArray = 15,
    }

    enum MemberType : byte { Primitive = 0, Text = 1, SystemClass = 3, Class = 4, PrimitiveArray = 7 }

    const int RootId = 1, AssemblyId = 2;
    const byte Int32Code = 8;
    const int KindShift = 62;                   // a date's kind lies in the two highest bits

    readonly BinaryWriter bytes = new(new MemoryStream());
    /// <summary>
    /// Works by reference, because `RecordShape` keeps a single shape per type.
    /// </summary>
    readonly Dictionary<RecordShape, int> describedShapes = new();  // shapes that the stream already describes, each with the id of its first object
    readonly Dictionary<string, int> texts = new();
    readonly Queue<(int Id, object Value, RecordShape Shape)> pendingRecords = new();
    /// <summary>
    /// Ids 1 and 2 belong to the root and the assembly, so the first id given out is 3.
    /// </summary>
    int lastId = AssemblyId;

    // The last writer is reused, because allocating fresh memory takes longer than writing.
    [KeepOnReset] static RecordWriter spareWriter;

    public static byte[] Write(object record)
    {
        var shape = Array.Find(Roots, root => root.Type == record?.GetType()) ?? throw new NotSupportedException($"A slot can't hold \"{record}\"");
        // Taking the spare writer leaves null behind, so a second thread makes its own instead of
        // sharing this one. If writing throws, the half-filled writer is never put back.
        var writer = Interlocked.Exchange(ref spareWriter, null) ?? new();
        byte[] stream = writer.WriteAll(record, shape);
        writer.Clear();
        spareWriter = writer;
        return stream;
    }

    void Clear()
    {
        // Empties the stream but keeps its memory. The queue needs no clearing, since `WriteAll`
        // returns only once it is empty.
        bytes.BaseStream.SetLength(0);
        describedShapes.Clear();
        texts.Clear();
        lastId = AssemblyId;
    }

    byte[] WriteAll(object record, RecordShape shape)
    {
        BeginEntry(Entry.Header, RootId);
        foreach (int number in (ReadOnlySpan<int>)[-1, 1, 0]) bytes.Write(number);      // -1: no headers; 1 and 0: version 1.0
        BeginEntry(Entry.Assembly, AssemblyId);
        bytes.Write(AssemblyName);
        pendingRecords.Enqueue((RootId, record, shape));
        while (pendingRecords.TryDequeue(out var next))
            if (next.Shape.Kind == ShapeKind.List) WriteList(next.Id, (IList)next.Value, next.Shape);
            else WriteRecord(next.Id, next.Value, next.Shape);
        bytes.Write((byte)Entry.End);
        // The copy is needed because the next record overwrites the stream's memory.
        return ((MemoryStream)bytes.BaseStream).ToArray();
    }

    void BeginEntry(Entry entry, int id)
    {
        bytes.Write((byte)entry);
        bytes.Write(id);
    }

    void WriteRecord(int id, object record, RecordShape shape)
    {
        BeginObject(id, shape);
        // Values carry no names: only their order, the same as in `Describe`, ties them to their
        // fields.
        foreach (var (field, member) in shape.Members) WriteValue(field.GetValue(record), member);
    }

    // Writes only the items of the list, without the unused places behind them.
    void WriteList(int id, IList list, RecordShape shape)
    {
        // The list refers to its array by this id, and the array follows right behind the list's
        // three members.
        int itemsId = ++lastId;
        BeginObject(id, shape);
        BeginEntry(Entry.Reference, itemsId);
        bytes.Write(list.Count);
        bytes.Write(0);

        bool isPrimitive = shape.Element.Kind == ShapeKind.Primitive;
        BeginEntry(isPrimitive ? Entry.PrimitiveArray : Entry.Array, itemsId);
        if (!isPrimitive)
        {
            bytes.Write((byte)0);               // a plain array
            bytes.Write(1);                     // with one dimension
        }
        bytes.Write(list.Count);
        if (!isPrimitive) bytes.Write((byte)MemberType.Class);
        // An int list of 5 and 7 gives an array of 15, its id, the count 2, the code 8, and then
        // both numbers.
        WriteDetails(MemberOf(shape.Element));
        foreach (object item in list) WriteValue(item, shape.Element);
    }

    void WriteValue(object value, RecordShape shape)
    {
        if (value is null) bytes.Write((byte)Entry.Null);
        else if (shape.Kind == ShapeKind.Primitive) WritePrimitive(value);
        else if (shape.Kind == ShapeKind.Text) WriteText((string)value);
        else if (shape.Kind == ShapeKind.Enumeration)
        {
            BeginObject(++lastId, shape);
            // Unboxing works only for enumerations based on int, which is also the type that
            // `Describe` declares.
            bytes.Write((int)value);
        }
        else
        {
            // An object found in two places is written twice, under two ids. Records must not
            // contain themselves, or the queue would never empty.
            BeginEntry(Entry.Reference, ++lastId);
            pendingRecords.Enqueue((lastId, value, shape));
        }
    }

    void WritePrimitive(object value)
    {
        // Needs a case for each type in the primitives of `RecordShape`. A type without one would
        // write nothing, and all that follows would be misread.
        switch (value)
        {
            case int number: bytes.Write(number); break;
            case bool flag: bytes.Write(flag); break;
            case float number: bytes.Write(float.IsFinite(number) ? number : 0); break;     // the reader rejects infinity and NaN
            case byte number: bytes.Write(number); break;
            case ushort number: bytes.Write(number); break;
            // Ticks stay below bit 62, so the kind fits above them: UTC, kind 1, sets bit 62
            // alone.
            case DateTime date: bytes.Write(date.Ticks | (long)date.Kind << KindShift); break;
        }
    }

    void WriteText(string text)
    {
        // A text that occurs twice is stored once: first as 6, its id and the text, then as 9 and
        // the same id.
        if (texts.TryGetValue(text, out int id)) BeginEntry(Entry.Reference, id);
        else
        {
            BeginEntry(Entry.Text, texts[text] = ++lastId);
            bytes.Write(text);
        }
    }

    // Only the first object of a class describes that class.
    void BeginObject(int id, RecordShape shape)
    {
        if (describedShapes.TryAdd(shape, id)) Describe(id, shape);
        else
        {
            // If object 5 described the class, a later object 9 starts with 1, 9, 5, and its
            // values follow directly.
            BeginEntry(Entry.ClassWithId, id);
            bytes.Write(describedShapes[shape]);
        }
    }

    record struct Member(string Name, MemberType Type, byte PrimitiveCode = 0, string Class = null);

    void Describe(int id, RecordShape shape)
    {
        Member[] members = shape.Kind switch
        {
            ShapeKind.Enumeration => [Number(EnumMember)],
            ShapeKind.List => [ItemsOf(shape.Element), Number(ListSizeMember), Number(ListVersionMember)],
            _ => [.. shape.Members.Select(static member => MemberOf(member.Shape) with { Name = member.Field.Name })],
        };
        BeginEntry(shape.Kind == ShapeKind.List ? Entry.SystemClass : Entry.Class, id);
        bytes.Write(shape.Name);
        bytes.Write(members.Length);
        // The format wants all names, then all types, then all details, so these loops can't be
        // merged.
        foreach (var member in members) bytes.Write(member.Name);
        foreach (var member in members) bytes.Write((byte)member.Type);
        foreach (var member in members) WriteDetails(member);
        if (shape.Kind != ShapeKind.List) bytes.Write(AssemblyId);

        static Member Number(string name) => new(name, MemberType.Primitive, Int32Code);

        static Member ItemsOf(RecordShape element) =>
            element.Kind == ShapeKind.Primitive ? new(ListItemsMember, MemberType.PrimitiveArray, element.PrimitiveCode) : new(ListItemsMember, MemberType.Class, Class: element.Name + "[]");
    }

    /// <summary>
    /// The name stays empty here: `Describe` fills it in, and an array's items have none.
    /// </summary>
    static Member MemberOf(RecordShape shape) => shape.Kind switch
    {
        ShapeKind.Primitive => new("", MemberType.Primitive, shape.PrimitiveCode),
        ShapeKind.Text => new("", MemberType.Text),
        _ => new("", shape.Kind == ShapeKind.List ? MemberType.SystemClass : MemberType.Class, Class: shape.Name),
    };

    void WriteDetails(Member member)
    {
        // Code 0 and a null class mean that there is nothing to write. A text has neither, so its
        // type alone describes it.
        if (member.PrimitiveCode != 0) bytes.Write(member.PrimitiveCode);
        if (member.Class is not null) bytes.Write(member.Class);
        if (member.Type == MemberType.Class) bytes.Write(AssemblyId);
    }
}
