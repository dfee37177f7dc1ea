using System.Buffers.Binary;
using System.Text;

namespace Simulation.Protocol;

/// <summary>Texts and numbers as all links write them: UTF-8 without a mark in front, and the highest byte first.</summary>
public static class NetByteConverter
{
    private static readonly UTF8Encoding Encoding = new(encoderShouldEmitUTF8Identifier: false);

    public static byte[] GetBytes(string text) => Encoding.GetBytes(text);
    public static int GetByteCount(string text) => Encoding.GetByteCount(text);

    /// <summary>No text of so many characters takes more.</summary>
    public static int GetMaxByteCount(int characters) => Encoding.GetMaxByteCount(characters);

    /// <summary>Gives the number of bytes written.</summary>
    public static int Write(string text, byte[] destination, int index) => Encoding.GetBytes(text, 0, text.Length, destination, index);

    /// <summary>Bytes that are no UTF-8 become replacement characters.</summary>
    public static string ReadString(byte[] source, int index, int count) => Encoding.GetString(source, index, count);
    public static string ReadString(ArraySegment<byte> segment) => Encoding.GetString(segment);

    public static byte[] GetBytes(ushort number)
    {
        var bytes = new byte[sizeof(ushort)];
        Write(number, bytes, 0);
        return bytes;
    }

    public static void Write(ushort number, byte[] destination, int index) => BinaryPrimitives.WriteUInt16BigEndian(destination.AsSpan(index), number);
    public static ushort ReadUShort(byte[] source, int index) => BinaryPrimitives.ReadUInt16BigEndian(source.AsSpan(index));
    public static void Write(int number, byte[] destination, int index) => BinaryPrimitives.WriteInt32BigEndian(destination.AsSpan(index), number);
    public static int ReadInt(byte[] source, int index) => BinaryPrimitives.ReadInt32BigEndian(source.AsSpan(index));
}
