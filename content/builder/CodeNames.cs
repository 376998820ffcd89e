using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text;

namespace Brondelix.Content;

/// Turns the numbers in an assembly into names: of types, of members, and of what members take and return.
sealed class CodeNames(PEReader image, MetadataReader code)
{
    readonly Dictionary<EntityHandle, string> texts = new();

    public string NameOf(TypeDefinitionHandle handle)
    {
        var type = code.GetTypeDefinition(handle);
        var name = Code.StableName(code.GetString(type.Name));
        if (type.GetDeclaringType() is { IsNil: false } outer) return $"{NameOf(outer)}+{name}";
        return type.Namespace.IsNil ? name : $"{code.GetString(type.Namespace)}.{name}";
    }

    public string Text(EntityHandle of)
    {
        if (of.IsNil) return "";
        if (!texts.TryGetValue(of, out var known)) texts[of] = known = MakeText(of);
        return known;
    }

    string MakeText(EntityHandle of)
    {
        switch ((TableIndex)of.Kind)
        {
            case TableIndex.TypeDef: return NameOf((TypeDefinitionHandle)of);
            case TableIndex.TypeRef:
                var type = code.GetTypeReference((TypeReferenceHandle)of);
                var outer = type.ResolutionScope.Kind == HandleKind.TypeReference ? Text(type.ResolutionScope) + "+" : type.Namespace.IsNil ? "" : code.GetString(type.Namespace) + ".";
                return outer + Code.StableName(code.GetString(type.Name));
            case TableIndex.Field:
                var field = code.GetFieldDefinition((FieldDefinitionHandle)of);
                return Text(field.GetDeclaringType(), field.Name, field.Signature);
            case TableIndex.MethodDef:
                var method = code.GetMethodDefinition((MethodDefinitionHandle)of);
                return Text(method.GetDeclaringType(), method.Name, method.Signature);
            case TableIndex.MemberRef:
                var member = code.GetMemberReference((MemberReferenceHandle)of);
                return Text(member.Parent, member.Name, member.Signature);
            case TableIndex.StandAloneSig: return Text(code.GetStandaloneSignature((StandaloneSignatureHandle)of).Signature);
            case TableIndex.TypeSpec:                   // a generic type with its type arguments
                var (made, _) = ReadTableRow(of);
                var all = new StringBuilder();
                AddType(ref made, all);
                return all.ToString();
            case TableIndex.MethodSpec:
                var (types, generic) = ReadTableRow(of);
                return Text(generic) + Text(types);
            default: throw new NotSupportedException($"Compiled code refers to something of an unknown kind: {of.Kind}");
        }
    }

    string Text(EntityHandle type, StringHandle name, BlobHandle signature) => $"{Text(type)}::{Code.StableName(code.GetString(name))} {Text(signature)}";

    string Text(BlobHandle signature) => Text(code.GetBlobReader(signature));

    string Text(BlobReader signature)
    {
        var all = new StringBuilder();
        AddSignature(ref signature, all);
        return all.ToString();
    }

    // In the tables `TypeSpec` and `MethodSpec`, a row ends with a signature. A row for a generic method begins with that method.
    (BlobReader signature, EntityHandle method) ReadTableRow(EntityHandle of)
    {
        var table = (TableIndex)of.Kind;
        int length = code.GetTableRowSize(table), last = code.GetTableRowSize(TableIndex.TypeSpec);
        var row = image.GetMetadata().GetReader(code.GetTableMetadataOffset(table) + (MetadataTokens.GetRowNumber(of) - 1) * length, length);
        int method = Number(length - last);
        return (code.GetBlobReader(MetadataTokens.BlobHandle(Number(last))),
            (method & 1) == 0 ? MetadataTokens.MethodDefinitionHandle(method >> 1) : MetadataTokens.MemberReferenceHandle(method >> 1));

        int Number(int bytes) => bytes switch { 0 => 0, 2 => row.ReadUInt16(), _ => row.ReadInt32() };
    }

    // Writes the signature of a method, a field, variables or type arguments, with names in place of numbers.
    void AddSignature(ref BlobReader from, StringBuilder to)
    {
        var header = from.ReadSignatureHeader();
        to.Append(header.RawValue).Append(' ');
        if (header.IsGeneric) to.Append(from.ReadCompressedInteger()).Append(' ');
        int types = header.Kind switch
        {
            SignatureKind.Field => 1,
            SignatureKind.Method or SignatureKind.Property => from.ReadCompressedInteger() + 1,         // one more for the return type
            _ => from.ReadCompressedInteger(),
        };
        AddTypes(types, ref from, to);
    }

    void AddTypes(int count, ref BlobReader from, StringBuilder to)
    {
        to.Append(count).Append('(');
        for (; count > 0; count--) AddType(ref from, to);
        to.Append(')');
    }

    void AddType(ref BlobReader from, StringBuilder to)
    {
        var kind = from.ReadSignatureTypeCode();
        to.Append((int)kind).Append(' ');
        switch (kind)
        {
            case SignatureTypeCode.TypeHandle: to.Append(Text(from.ReadTypeHandle())).Append(' '); break;
            case SignatureTypeCode.GenericTypeParameter or SignatureTypeCode.GenericMethodParameter: to.Append(from.ReadCompressedInteger()).Append(' '); break;
            case SignatureTypeCode.FunctionPointer: AddSignature(ref from, to); break;
            case SignatureTypeCode.Pointer or SignatureTypeCode.ByReference or SignatureTypeCode.SZArray or SignatureTypeCode.Pinned or SignatureTypeCode.Sentinel:
                AddType(ref from, to);
                break;
            case SignatureTypeCode.RequiredModifier or SignatureTypeCode.OptionalModifier:
                to.Append(Text(from.ReadTypeHandle())).Append(' ');
                AddType(ref from, to);
                break;
            case SignatureTypeCode.GenericTypeInstance:
                AddType(ref from, to);
                AddTypes(from.ReadCompressedInteger(), ref from, to);
                break;
            case SignatureTypeCode.Array:
                AddType(ref from, to);
                to.Append(from.ReadCompressedInteger()).Append(' ');
                for (int list = 0; list < 2; list++)                    // the array's lengths and lowest indices, if they are fixed
                    for (int left = from.ReadCompressedInteger(); left > 0; left--) to.Append(from.ReadCompressedInteger()).Append(' ');
                break;
        }
    }
}
