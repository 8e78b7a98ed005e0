/*
 * Encrypt lays out the whole plain stream in an array of its own, then runs it block by block
 * through TeaEncryptECB; Decrypt undoes each step, then checks the length and the closing zeros.
 * The caller's buffer object carries the key words and the two chaining blocks from one block to
 * the next. Both methods reset these at the start, so a buffer can be used again, but not by two
 * calls at once.
 */
using System.Buffers.Binary;

namespace VeskarUtils;

/// <summary>
/// TEA in blocks of 8 bytes, each chained to the plain and the encrypted block before it. The plain stream is a byte with
/// the length of the padding, the padding, two bytes of salt, the data and seven zeros that tell a wrong key.
/// </summary>
public static class TeaEncryption
{
    private const int BlockLength = 8;
    private const int SALT_LEN = 2;
    private const int ZERO_LEN = 7;
    private const int FrameLength = 1 + SALT_LEN + ZERO_LEN;
    private const uint DELTA = 0x9E3779B9;
    private const int ROUNDS = 16;
    private const int LOG_ROUNDS = 4;

    /// <summary>
    /// 10 bytes of data need 10 + 10 + 4 = 24. Empty data gives 0 + 10 + 6 = 16, the shortest
    /// possible message.
    /// </summary>
    public static int GetEncryptLength(int nInBufLen) => nInBufLen + FrameLength + PaddingOf(nInBufLen);

    /// <param name="pKey">16 bytes.</param>
    /// <param name="pOutBuf">Holds at least <see cref="GetEncryptLength"/> bytes.</param>
    public static void Encrypt(TeaEncryptBuffer encryptBuffer, byte[] pInBuf, int nInBufLen, byte[] pKey, byte[] pOutBuf, out int pOutBufLen)
    {
        ReadKey(pKey, encryptBuffer.enc_k);
        // The first block has no predecessor, so the chain starts from zeros and not from what the
        // last message left.
        Array.Clear(encryptBuffer.enc_iv_plain);
        Array.Clear(encryptBuffer.enc_iv_crypt);

        var padding = PaddingOf(nInBufLen);
        // A new array is zeroed, so the seven closing zeros need no writing.
        var plain = new byte[GetEncryptLength(nInBufLen)];
        plain[0] = (byte)padding;
        Array.Copy(pInBuf, 0, plain, 1 + padding + SALT_LEN, nInBufLen);

        for (pOutBufLen = 0; pOutBufLen < plain.Length; pOutBufLen += BlockLength)
        {
            var block = encryptBuffer.enc_src_buf;
            Xor(plain.AsSpan(pOutBufLen, BlockLength), encryptBuffer.enc_iv_crypt, block);
            var crypt = pOutBuf.AsSpan(pOutBufLen, BlockLength);
            TeaEncryptECB(block, encryptBuffer.enc_k, crypt);
            // Uses the mixed block of the previous round, so the two copies below must come after
            // it. What is kept there is the cipher's input, already mixed with the previous
            // encrypted block, not the raw plain bytes.
            Xor(crypt, encryptBuffer.enc_iv_plain, crypt);
            block.CopyTo(encryptBuffer.enc_iv_plain, 0);
            crypt.CopyTo(encryptBuffer.enc_iv_crypt);
        }
    }

    /// <param name="pOutBufLen">Room in <paramref name="pOutBuf"/>; afterwards the length of the data.</param>
    /// <returns>False for a damaged input, a wrong key or too little room.</returns>
    public static bool Decrypt(TeaDecryptBuffer decryptBuffer, byte[] pInBuf, int nInBufLen, byte[] pKey, byte[] pOutBuf, ref int pOutBufLen)
    {
        if (nInBufLen < 2 * BlockLength || nInBufLen % BlockLength != 0)
            return false;

        ReadKey(pKey, decryptBuffer.dec_k);
        Array.Clear(decryptBuffer.dec_iv_pre);
        Array.Clear(decryptBuffer.dec_iv_cur);
        var plain = new byte[nInBufLen];
        for (var i = 0; i < nInBufLen; i += BlockLength)
        {
            var crypt = pInBuf.AsSpan(i, BlockLength);
            var block = decryptBuffer.dec_dest_buff;
            Xor(crypt, decryptBuffer.dec_iv_pre, block);
            // Input and output may be the same array, because both words are read before either is
            // written.
            TeaDecryptECB(block, decryptBuffer.dec_k, block);
            Xor(block, decryptBuffer.dec_iv_cur, plain.AsSpan(i, BlockLength));
            block.CopyTo(decryptBuffer.dec_iv_pre, 0);
            crypt.CopyTo(decryptBuffer.dec_iv_cur);
        }

        // Only the low three bits count, which keeps the padding within 0 to 7.
        var padding = plain[0] & 7;
        // 24 bytes with padding 4 leave 10. 16 bytes with padding 7 would leave -1, which no real
        // message has, so it is refused.
        var length = nInBufLen - FrameLength - padding;
        if (length < 0 || length > pOutBufLen)
            return false;
        pOutBufLen = length;
        Array.Copy(plain, 1 + padding + SALT_LEN, pOutBuf, 0, length);
        // The output and its length are already set here, so callers may use them only when the
        // result is true.
        return !plain.AsSpan(nInBufLen - ZERO_LEN).ContainsAnyExcept((byte)0);
    }

    public static void TeaEncryptECB(ReadOnlySpan<byte> block, uint[] key, Span<byte> result)
    {
        var left = BinaryPrimitives.ReadUInt32BigEndian(block);
        var right = BinaryPrimitives.ReadUInt32BigEndian(block[4..]);
        var sum = 0u;
        for (var round = 0; round < ROUNDS; round++)
        {
            sum += DELTA;
            // The sums wrap at 32 bits, and decryption relies on the same wrapping to reverse
            // them.
            left += ((right << 4) + key[0]) ^ (right + sum) ^ ((right >> 5) + key[1]);
            right += ((left << 4) + key[2]) ^ (left + sum) ^ ((left >> 5) + key[3]);
        }
        IntToBytes(left, result, 0);
        IntToBytes(right, result, 4);
    }

    public static void TeaDecryptECB(ReadOnlySpan<byte> block, uint[] key, Span<byte> result)
    {
        var left = BinaryPrimitives.ReadUInt32BigEndian(block);
        var right = BinaryPrimitives.ReadUInt32BigEndian(block[4..]);
        // Sixteen times DELTA, cut to 32 bits: the sum that encryption ends with, from which the
        // rounds count back.
        var sum = DELTA << LOG_ROUNDS;
        for (var round = 0; round < ROUNDS; round++)
        {
            // Right comes first because encryption changed it last, using the left that is still
            // at hand.
            right -= ((left << 4) + key[2]) ^ (left + sum) ^ ((left >> 5) + key[3]);
            left -= ((right << 4) + key[0]) ^ (right + sum) ^ ((right >> 5) + key[1]);
            sum -= DELTA;
        }
        IntToBytes(left, result, 0);
        IntToBytes(right, result, 4);
    }

    public static void IntToBytes(uint value, Span<byte> array, int offset) => BinaryPrimitives.WriteUInt32BigEndian(array[offset..], value);

    /// <summary>
    /// The outer remainder turns 8 into 0: for length 6 the frame makes 16, which is already whole
    /// blocks.
    /// </summary>
    private static int PaddingOf(int length) => (BlockLength - (length + FrameLength) % BlockLength) % BlockLength;

    private static void ReadKey(ReadOnlySpan<byte> bytes, uint[] key)
    {
        // Reads four big-endian words; fewer than 16 bytes throw, and further bytes are ignored.
        for (var i = 0; i < key.Length; i++)
            key[i] = BinaryPrimitives.ReadUInt32BigEndian(bytes[(i * 4)..]);
    }

    private static void Xor(ReadOnlySpan<byte> a, ReadOnlySpan<byte> b, Span<byte> result)
    {
        for (var i = 0; i < BlockLength; i++)
            result[i] = (byte)(a[i] ^ b[i]);
    }
}
