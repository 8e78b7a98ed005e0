/*
 * Hands a row's headers and cells to the static setter of CSVAutoTypeVar<T>; the index and field
 * count go unused.
 */
using VeskarUtils;

namespace CSVUtility;

/// <summary>As <see cref="CSVAutoTypeVar{T}"/>, for <see cref="VZ_CSVReader"/>.</summary>
public abstract class VZ_CSVAutoTypeVar<T> : VZ_CSVData
{
    public override void ParseData(long index, int fieldCount, string[] headers, string[] values) => CSVAutoTypeVar<T>.SetVariable(headers, values);
}
