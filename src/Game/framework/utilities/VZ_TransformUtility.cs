/// <summary>The name by which newer code knows the helpers.</summary>
public abstract class VZ_TransformUtility : TransformUtility;
