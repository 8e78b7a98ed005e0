/// <summary>Once the attribution SDK runs, reports the login and asks for the remote setting.</summary>
public sealed class SdkInitializedListener : ISdkInitializedListener
{
    public void onInitialized()
    {
        Host.Current.Log.Info("初始化OrvikAttribution 成功");
        QZ_OrvikAttributeManager.ReportLogin();
        QZ_OrvikAttributeManager.GetConfig(QZ_OrvikAttributeManager.CompeteKey);
    }
}
