/*
 * Checks that VeskarPlayerPref gives back what it stored in the preferences of the host. Its calls
 * are static and take no host, so the field has to create one before a test runs, and Dispose
 * closes it. Missing numbers give the caller's default, and a missing array comes back empty.
 */
using VeskarUtils;

namespace Tests.Data.Records;

public sealed class PreferenceTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A64BitValueLiesInTwoHalves()
    {
        VeskarPlayerPref.SaveLong("", "offset", 1L << 32);
        Assert.Equal((0, 1), (host.Preferences.GetInt("_TYPE_LONG__offset_lowBits", 9), host.Preferences.GetInt("_TYPE_LONG__offset_highBits", 9)));

        // A low half of -1 has all 32 bits set and must be taken as unsigned: with a high half of
        // 0 that gives 4294967295, where a signed reading would give -1.
        host.Preferences.Set("_TYPE_LONG__other_lowBits", -1);
        host.Preferences.Set("_TYPE_LONG__other_highBits", 0);
        Assert.Equal(
            (1L << 32, uint.MaxValue, -5),
            (VeskarPlayerPref.GetLong("", "offset", 0), VeskarPlayerPref.GetLong("", "other", 0), VeskarPlayerPref.GetLong("", "none", -5)));
    }

    [Fact]
    public void WhatWasDeletedNoLongerAnswers()
    {
        VeskarPlayerPref.SaveInt("p", "count", 3);
        VeskarPlayerPref.SaveLong("p", "count", 4);
        VeskarPlayerPref.DeleteInt("p", "count");
        VeskarPlayerPref.DeleteLong("p", "count");

        // Two different defaults show that the int and the long under the same key are both gone.
        Assert.Equal((-1, -2), (VeskarPlayerPref.GetInt("p", "count", -1), VeskarPlayerPref.GetLong("p", "count", -2)));
    }

    [Fact]
    public void ValuesWithPartsComeBack()
    {
        VeskarPlayerPref.SaveVector3("", "place", new Vector3(1, 2.5f, -3));
        VeskarPlayerPref.SaveQuaternionArray("", "colors", [Color.White, Color.Clear]);

        Assert.Equal(new Vector3(1, 2.5f, -3), VeskarPlayerPref.GetVector3("", "place", default));
        Assert.Equal([Color.White, Color.Clear], VeskarPlayerPref.GetColorArray("", "colors"));
        Assert.Empty(VeskarPlayerPref.GetIntArray("", "none"));
    }
}
