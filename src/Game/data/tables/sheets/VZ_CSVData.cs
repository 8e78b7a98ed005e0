namespace CSVUtility;

/// <summary>A row of a sheet without a notes line, for <see cref="VZ_CSVReader"/>.</summary>
public abstract class VZ_CSVData : VeskarUtils.CSVData;
