/// <summary>Runs a function under a name by which a profiler would list it.</summary>
public static class QZ_FuncSampler
{
    public static void TestFunc(string sampleName, Action testFunc) => testFunc();
}
