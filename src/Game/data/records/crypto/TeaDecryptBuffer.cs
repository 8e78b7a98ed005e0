namespace VeskarUtils;

/// <summary>Scratch space of one decryption, so that many can share it.</summary>
public sealed class TeaDecryptBuffer
{
    public readonly byte[] dec_dest_buff = new byte[8];
    public readonly byte[] dec_iv_pre = new byte[8];
    public readonly byte[] dec_iv_cur = new byte[8];
    public readonly uint[] dec_k = new uint[4];
}
